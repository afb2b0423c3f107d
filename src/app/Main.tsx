import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { Provider } from 'react-redux'
import { PersistGate } from 'redux-persist/integration/react'
import { bindStore } from '@/store/access'
import { App } from './App'
import { makeStore } from './store'

const { store, persistor } = makeStore()
bindStore(store)

const fill = { flex: 1 }

export function Main() {
  return (
    <GestureHandlerRootView style={fill}>
      <Provider store={store}>
        <PersistGate persistor={persistor}>
          <App />
        </PersistGate>
      </Provider>
    </GestureHandlerRootView>
  )
}
