import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

interface TipAreaProps {
  height: number
  children: ReactNode
}

/** Room for tips at the left of some buttons: phones let nothing be pressed outside of its parent. */
export const TipArea = ({ height, children }: TipAreaProps) => (
  <View collapsable={false} pointerEvents="box-none" style={[styles.area, { height }]}>
    {children}
  </View>
)

const styles = StyleSheet.create({ area: { width: 176 } })
