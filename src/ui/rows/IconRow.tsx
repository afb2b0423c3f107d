import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { Flex } from '@/ui/layout/Flex'
import { PressableBox } from '@/ui/layout/PressableBox'

export interface RowPresses {
  onPress?(): void
  onLongPress?(): void
}

interface IconRowProps extends RowPresses {
  /** A logo or flag. Those of all rows stand in one column. */
  icon?: ReactNode
  children: ReactNode
}

/** Lays out one thing that a search found. */
export const IconRow = ({ icon, children, ...presses }: IconRowProps) => (
  <PressableBox {...presses}>
    <Flex row align="center" gap="$2">
      {!!icon && (
        <Flex center style={styles.icon}>
          {icon}
        </Flex>
      )}
      <Flex grow={1} shrink={1} gap="$1">
        {children}
      </Flex>
    </Flex>
  </PressableBox>
)

const styles = StyleSheet.create({ icon: { width: 40 } })
