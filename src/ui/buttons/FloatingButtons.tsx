/*
 * Stacks icon buttons in one raised panel with a line between neighbours. FloatingButtons tells
 * each child its place through a context, and FloatingButton reads it to round the outer corners
 * of the first and last cell. The panel does not clip its children, so without that rounding a
 * pressed or disabled ground would stick out at the corners.
 */
import { Children, createContext, Fragment, type ReactNode, useContext } from 'react'
import { Pressable, View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import type { IconComponent } from '@/ui/icons/glyph'
import { switched } from './switched'
import { hitSlop } from './touchArea'

/**
 * Both are true by default: a button outside a group is first and last at once and gets all four
 * corners rounded.
 */
const FloatingButtonContext = createContext({ isFirst: true, isLast: true })

/** Buttons over the map in one column. */
export function FloatingButtons({ children }: { children: ReactNode }) {
  // Drops null and false children, so a, false, b makes two buttons with one line between them,
  // and b is last. A fragment counts as one button.
  const buttons = Children.toArray(children)
  return (
    <View style={styles.group}>
      {buttons.map((button, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a place in the column.
        <Fragment key={index}>
          {index > 0 && <View style={styles.separator} />}
          <FloatingButtonContext value={{ isFirst: index === 0, isLast: index === buttons.length - 1 }}>
            {button}
          </FloatingButtonContext>
        </Fragment>
      ))}
    </View>
  )
}

interface FloatingButtonProps {
  icon: IconComponent
  label: string // for screen readers
  onPress(): void
  active?: boolean // of a switch: whether it is on
  highlighted?: boolean // looks like a switch that is on, and is none
  disabled?: boolean
  testID?: string
}

/**
 * Used for the hit area alone. The real cell is the icon's 20 plus spacing.$2 + 2 on both sides,
 * so a change there must be made here too.
 */
const CELL = 40

export function FloatingButton({
  icon: Icon,
  label,
  onPress,
  active,
  highlighted = active,
  disabled = false,
  testID,
}: FloatingButtonProps) {
  const { theme } = useUnistyles()
  const { isFirst, isLast } = useContext(FloatingButtonContext)
  const { colors } = theme
  const color = disabled ? colors.stroke.weak : highlighted ? colors.primary.$100 : colors.text.strong
  // The hit area grows only sideways, as above and below it would reach into the neighbouring
  // buttons.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      {...switched(active)}
      disabled={disabled}
      hitSlop={{ left: hitSlop(CELL), right: hitSlop(CELL) }}
      onPress={onPress}
      testID={testID}
      style={({ pressed }) => [
        styles.cell,
        isFirst && styles.first,
        isLast && styles.last,
        disabled && { backgroundColor: colors.fill },
        pressed && { backgroundColor: colors.stroke.weak },
      ]}
    >
      <Icon width={20} height={20} color={color} />
    </Pressable>
  )
}

const styles = StyleSheet.create(theme => ({
  group: {
    backgroundColor: theme.colors.background,
    borderRadius: theme.radius.button,
    ...theme.shadows.$1,
  },
  separator: { height: 1, marginHorizontal: theme.spacing.$2, backgroundColor: theme.colors.stroke.weak },
  cell: { padding: theme.spacing.$2 + 2, alignItems: 'center', justifyContent: 'center' },
  first: { borderTopLeftRadius: theme.radius.button, borderTopRightRadius: theme.radius.button },
  last: { borderBottomLeftRadius: theme.radius.button, borderBottomRightRadius: theme.radius.button },
}))
