/*
 * Clips its children to a framed box of fixed height, so that they can fill it without covering
 * the rest of the gallery.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { Flex } from '@/ui/layout/Flex'

/** A small screen for what covers a whole one. */
export function Stage({ children, height = 440 }: { children: ReactNode; height?: number }) {
  return <Flex style={styles.stage(height)}>{children}</Flex>
}

const styles = StyleSheet.create(theme => ({
  // A function, because the height is a prop of each stage and not part of the theme.
  stage: (height: number) => ({
    height,
    overflow: 'hidden',
    borderRadius: theme.radius.box,
    borderWidth: 1,
    borderColor: theme.colors.stroke.weak,
    backgroundColor: theme.colors.fill,
  }),
}))
