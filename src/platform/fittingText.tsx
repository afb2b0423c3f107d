import type { Ref } from 'react'
import { Text, type TextProps } from 'react-native'

/** A text whose letters become smaller where its line, or one of its words, is too long for its place. */
export function FittingText({ numberOfLines, children, ...props }: TextProps & { ref?: Ref<Text> }) {
  // Phones would sooner break a word than make it smaller.
  const isOneWord = typeof children === 'string' && !/[\s-]/.test(children)
  return (
    <Text {...props} numberOfLines={isOneWord ? 1 : numberOfLines}>
      {children}
    </Text>
  )
}
