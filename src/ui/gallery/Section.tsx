/*
 * Gives the gallery its frame: a titled card for each topic, and in it captioned groups of
 * variants. The card takes its colours and its radius from the theme, so it changes along with
 * what it shows.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { Flex } from '@/ui/layout/Flex'
import { B3, T3 } from '@/ui/text/Type'

export function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <Flex gap="$4" p="$4" style={styles.section}>
      <T3 heading={2}>{title}</T3>
      {children}
    </Flex>
  )
}

/** Variants of one component beside each other, under their name. */
export function Example({ name, children, column }: { name: string; children: ReactNode; column?: boolean }) {
  // Small variants flow in a row that wraps, centred on one line. With `column` they are stacked
  // and stretched instead, for components that fill the width they get.
  return (
    <Flex gap="$2">
      <B3 weak>{name}</B3>
      <Flex row={!column} wrap={!column} align={column ? 'stretch' : 'center'} gap="$3">
        {children}
      </Flex>
    </Flex>
  )
}

const styles = StyleSheet.create(theme => ({
  section: {
    borderRadius: theme.radius.card,
    borderWidth: 1,
    borderColor: theme.colors.stroke.weak,
    backgroundColor: theme.colors.background,
  },
}))
