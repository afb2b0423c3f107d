import { useWindowDimensions } from 'react-native'
import Animated, { FadeOut } from 'react-native-reanimated'
import { StyleSheet } from 'react-native-unistyles'
import { LogoNoIcon } from '@/ui/icons/icons'

/** Hides the map until some land is there, like the splash screen when the app starts with the map. */
export function StartCover() {
  const { width } = useWindowDimensions()
  return (
    <Animated.View exiting={fadeOut} style={styles.cover}>
      <LogoNoIcon width={Math.min(0.46 * width, 240)} />
    </Animated.View>
  )
}

const fadeOut = FadeOut.duration(300)

const styles = StyleSheet.create(theme => ({
  cover: {
    position: 'absolute',
    inset: 0,
    zIndex: 1000,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.background,
  },
}))
