/*
 * Stacks the body of a sheet with even gaps and keeps its end clear: by the system's inset on iOS,
 * by `$6` elsewhere.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { isIOS } from '@/ui/screen'

export function ActionSheetContent({ children }: { children?: ReactNode }) {
  return <View style={styles.content}>{children}</View>
}

const styles = StyleSheet.create(({ spacing }, runtime) => ({
  content: {
    flexGrow: 1,
    gap: spacing.$4,
    paddingTop: spacing.$4,
    paddingBottom: isIOS ? runtime.insets.bottom : spacing.$6,
  },
}))
