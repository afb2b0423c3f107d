import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import Animated from 'react-native-reanimated'

// An entering animation would hide the controls at first, and browsers focus none that is hidden.
const fade = { animationName: { from: { opacity: 0 } }, animationDuration: 150 } as const

/** Fills a modal and fades in with what it holds. */
export const Appear = ({ children }: { children: ReactNode }) => (
  <Animated.View style={[StyleSheet.absoluteFill, fade]}>{children}</Animated.View>
)
