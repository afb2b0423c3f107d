import type { Ref } from 'react'
import { PixelRatio, StyleSheet, Text, type TextProps } from 'react-native'
import { device } from './device'

// Phones ignore `minimumFontScale`. They heed a smallest size, which React Native does not hand on by itself.
// biome-ignore lint/suspicious/noReactNativeDeepImports: nothing else names what it hands on.
const { get } = require('react-native/Libraries/Renderer/shims/ReactNativeViewConfigRegistry')
get('RCTText').validAttributes.minimumFontSize = true
const unit = device.os === 'android' ? PixelRatio.get() : 1 // of that size

/** A text whose letters become smaller where its line, or one of its words, is too long for its place. */
export function FittingText({
  minimumFontScale = 0,
  numberOfLines,
  children,
  ...props
}: TextProps & { ref?: Ref<Text> }) {
  const { fontSize = 14 } = StyleSheet.flatten(props.style) ?? {}
  // Phones would sooner break a word than make it smaller.
  const isOneWord = typeof children === 'string' && !/[\s-]/.test(children)
  return (
    <Text
      {...props}
      {...{ minimumFontSize: fontSize * minimumFontScale * unit }}
      numberOfLines={isOneWord ? 1 : numberOfLines}
    >
      {children}
    </Text>
  )
}
