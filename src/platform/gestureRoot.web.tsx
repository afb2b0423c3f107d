import { useEffect } from 'react'
import { View, type ViewProps } from 'react-native'
import { dropSecondTaps } from './web/secondTap'

/** Browsers bring every gesture to the element that it began on. */
export function GestureRoot(props: ViewProps) {
  useEffect(dropSecondTaps, [])
  return <View {...props} />
}
