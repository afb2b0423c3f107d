import type { ComponentType } from 'react'
import Animated, { FadeIn } from 'react-native-reanimated'
import { StyleSheet } from 'react-native-unistyles'
import { useTexts } from '@/i18n/useLocale'
import { useLoading } from '@/loading/useLoading'
import { crashReporter } from '@/platform/crashReporter'
import { NoAnswer } from '@/ui/boxes/NoAnswer'
import { Page as PageFrame } from '@/ui/frames/Page'
import { Loader } from '@/ui/images/Loader'

/** Browsers fetch the code of a page when it is first opened. Until it arrives, the page says what it waits for. */
export function lazyPage(load: () => Promise<ComponentType<any>>): ComponentType<any> {
  let Page: ComponentType<any> | undefined
  async function fetch() {
    try {
      Page ??= await load()
      return Page
    } catch (error) {
      crashReporter.recordError(error) // the code may have arrived with a fault
      throw error
    }
  }

  // biome-ignore lint/correctness/noComponentHookFactories: made once for each entry of the page table.
  return function LazyPage(props) {
    const { problem, retry } = useLoading(fetch, !Page)
    useTexts()

    if (Page) return <Page {...props} />
    if (!problem) return <Opening />
    return (
      <PageFrame>
        <NoAnswer problem={problem} onRetry={retry} />
      </PageFrame>
    )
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
