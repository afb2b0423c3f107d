import { type ComponentType, useEffect, useState } from 'react'
import Animated, { FadeIn } from 'react-native-reanimated'
import { StyleSheet } from 'react-native-unistyles'
import { useTexts } from '@/i18n/useLocale'
import { Loader } from '@/ui/images/Loader'

/**
 * Browsers fetch the code of a page when it is first opened. When it does not arrive, the page fails as it is
 * drawn, and asks again when it is opened anew.
 */
export function lazyPage(load: () => Promise<ComponentType<any>>): ComponentType<any> {
  let Page: ComponentType<any> | undefined

  // biome-ignore lint/correctness/noComponentHookFactories: made once for each entry of the page table.
  return function LazyPage(props) {
    const [isLoaded, setLoaded] = useState(!!Page)
    const [fault, setFault] = useState<{ error: unknown }>()
    useTexts()

    useEffect(() => {
      if (isLoaded) return
      load().then(
        loaded => {
          Page = loaded
          setLoaded(true)
        },
        error => setFault({ error }),
      )
    }, [isLoaded])

    if (fault) throw fault.error
    return Page ? <Page {...props} /> : <Opening />
  }
}

const showLate = FadeIn.delay(300)

const Opening = () => (
  <Animated.View entering={showLate} style={styles.opening}>
    <Loader size="large" />
  </Animated.View>
)

const styles = StyleSheet.create(theme => ({
  opening: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.background,
  },
}))
