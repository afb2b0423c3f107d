/*
 * Draws a thin line along its container, or a line on each side of its children if there are any.
 * The direction is settled once from the props and then decides which side of each style is the
 * thin one.
 */
import { isValidElement, type ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { B2 } from '@/ui/text/Type'
import { type Spacer, spacerToNumber } from '@/ui/theme/spacing'
import { Flex } from './Flex'

interface DividerProps {
  /** Stands in the middle of the line. */
  children?: ReactNode
  orientation?: 'horizontal' | 'vertical'
  vertical?: boolean
  padding?: Spacer
}

/**
 * `vertical` only sets the default of `orientation`, so `orientation` wins when both are given.
 */
export function Divider({
  children,
  vertical = false,
  orientation = vertical ? 'vertical' : 'horizontal',
  padding = 0,
}: DividerProps) {
  // `row` does not settle the direction, since `Flex` lets `styles.divider` override it. Children
  // that are no single element, such as a string, go into `B2`, because React Native draws text
  // only within a text component.
  return (
    <Flex row justify="space-between" align="center" gap="$1" style={styles.divider(orientation, padding)}>
      <View style={styles.line(orientation)} />
      {children && (
        <>
          {isValidElement(children) ? (
            children
          ) : (
            <B2 color="stroke.strong" style={styles.label}>
              {children}
            </B2>
          )}
          <View style={styles.line(orientation)} />
        </>
      )}
    </Flex>
  )
}

type Orientation = 'horizontal' | 'vertical'

const styles = StyleSheet.create(theme => ({
  divider: (orientation: Orientation, padding: Spacer) => ({
    flexDirection: orientation === 'horizontal' ? 'row' : 'column',
    flexShrink: 0,
    [orientation === 'horizontal' ? 'height' : 'width']: 7,
    alignSelf: 'stretch',
    paddingHorizontal: spacerToNumber(theme.spacing, padding),
  }),
  // Both lines have the same `flex`, so they share the free length equally and keep the children
  // in the middle.
  line: (orientation: Orientation) => ({
    flex: 1,
    [orientation === 'horizontal' ? 'height' : 'width']: 1,
    borderRadius: 5,
    backgroundColor: theme.colors.gray.$15,
  }),
  label: { height: 25 },
}))
