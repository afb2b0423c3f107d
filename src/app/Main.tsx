import { useState } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Provider } from 'react-redux'
import { PersistGate } from 'redux-persist/integration/react'
import { navigate, openPages, whenNavigable } from '@/core/navigation'
import { loadLanguage } from '@/i18n/i18n'
import { getAffectiveLocale } from '@/i18n/locale'
import { loadFonts } from '@/platform/fonts'
import { GestureRoot } from '@/platform/gestureRoot'
import { prepareMap } from '@/platform/map/mapCode'
import { services } from '@/platform/services'
import { bindStore, getState } from '@/store/access'
import { FaultBoundary } from '@/ui/frames/FaultBoundary'
import { bindPages } from '@/ui/useBack'
import { App } from './App'
import { FaultNotice } from './FaultNotice'
import { startTraffic } from './startUp/startTraffic'
import { makeStore } from './store'

// Both are on their way while the store and the first page are made.
prepareMap()
const fontsLoaded = loadFonts()

let starts = 0

function start() {
  const made = makeStore()
  bindStore(made.store)
  return { ...made, key: ++starts }
}

const firstStart = start()
bindPages(openPages)
services.connect('pages', {
  open: (name, params) =>
    whenNavigable(() => (navigate as (name: string, params?: object) => void)(name, params)),
})

const chosenLanguage = () => getAffectiveLocale(getState().settings.locale)

// On a slow line the app starts in English, and changes when the texts are there.
const inTime = (loaded: Promise<void>) =>
  Promise.race([loaded, new Promise<void>(resolve => setTimeout(resolve, 3000))])

const fill = { flex: 1 }

export function Main() {
  const [{ key, store, persistor, giveUp }, setStart] = useState(firstStart)
  // The texts come with the first page: none is seen in another language first.
  async function prepare() {
    const textsLoaded = inTime(loadLanguage(chosenLanguage()))
    startTraffic() // in the language that was just chosen
    await Promise.all([fontsLoaded, textsLoaded])
  }
  const startAfresh = () => giveUp().finally(() => setStart(start()))
  return (
    <GestureRoot style={fill}>
      <Provider key={key} store={store}>
        <PersistGate persistor={persistor} onBeforeLift={prepare}>
          <FaultBoundary
            notice={fault => (
              <View style={styles.window}>
                <FaultNotice {...fault} onStartAfresh={startAfresh} />
              </View>
            )}
          >
            <App />
          </FaultBoundary>
        </PersistGate>
      </Provider>
    </GestureRoot>
  )
}

const styles = StyleSheet.create(theme => ({
  window: { flex: 1, backgroundColor: theme.colors.background },
}))
