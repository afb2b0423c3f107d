import type { ComponentType, ReactNode } from 'react'
import Animated, { FadeIn } from 'react-native-reanimated'
import { StyleSheet } from 'react-native-unistyles'
import { useTexts } from '@/i18n/useTexts'
import { lazyCode } from '@/loading/lazyCode'
import { useLoading } from '@/loading/useLoading'
import { NoAnswer } from '@/ui/boxes/NoAnswer'
import { Page as PageFrame } from '@/ui/frames/Page'
import { Loader } from '@/ui/images/Loader'

export type Load = () => Promise<ComponentType<any>>

/**
 * Browsers fetch the code of a page when it is first opened. Until it arrives, the page says what it waits for; `Frame`
 * surrounds the word that it did not.
 */
export function lazyPage(
  load: Load,
  Frame: ComponentType<{ children: ReactNode }> = PageFrame,
): ComponentType<any> {
  const { fetch, get } = lazyCode(load)

  return function LazyPage(props) {
    const { problem, retry } = useLoading(fetch, !get())
    useTexts()

    const Page = get()
    if (Page) return <Page {...props} />
    if (!problem) return <Opening />
    return (
      <Frame>
        <NoAnswer problem={problem} onRetry={retry} />
      </Frame>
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
