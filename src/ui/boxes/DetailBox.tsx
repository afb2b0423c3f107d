import { isValidElement, type ReactNode } from 'react'
import { Pressable, View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { pressWithKey } from '@/ui/buttons/pressWithKey'
import { hitSlop, touchArea } from '@/ui/buttons/touchArea'
import type { IconComponent } from '@/ui/icons/glyph'
import { ChevronRight } from '@/ui/icons/icons'
import { Flex } from '@/ui/layout/Flex'
import { B2, B3 } from '@/ui/text/Type'
import { type ColorPath, colorToHexCode } from '@/ui/theme/colors'

interface DetailBoxProps {
  label: string
  value?: ReactNode
  /** Stands in the value's place when there is neither a value nor `children`. */
  placeholder?: string
  /** Stands below the label when there is no value. */
  children?: ReactNode
  onPress?(): void
  icon?: IconComponent
  iconColor?: ColorPath
  iconPosition?: 'start' | 'end'
  /** Gives the icon a press area of its own. */
  onIconPress?(): void
  /** What a screen reader says of the icon's press area. */
  iconLabel?: string
  /** Keeps a long text on one line. */
  trim?: boolean
  /** Greys the texts; presses still count. */
  disabled?: boolean
  size?: 'lg' | 'sm'
  testID?: string
}

/** One fact under its label. */
export function DetailBox({
  label,
  value,
  placeholder,
  children,
  onPress,
  icon,
  iconColor,
  iconPosition = 'end',
  onIconPress,
  iconLabel = label,
  trim = true,
  disabled = false,
  size,
  testID,
}: DetailBoxProps) {
  const { colors } = useUnistyles().theme
  const hasValue = value !== undefined && value !== null
  const shown = hasValue ? value : children ? undefined : placeholder
  const isEmpty = shown === undefined || shown === ''
  const isTall = size ? size === 'lg' : isEmpty
  const textColor = disabled ? 'stroke.strong' : 'text.strong'

  const Glyph = icon ?? (hasValue && !isEmpty && onPress ? ChevronRight : undefined)
  const drawing = Glyph && (
    <Glyph width={18} height={18} color={colorToHexCode(colors, iconColor ?? textColor)} />
  )

  const content = (
    <>
      <Flex row align="center" gap="$2" style={iconPosition === 'start' && styles.reversed}>
        <Flex grow={1} shrink={1}>
          <B3 bold color={textColor} numberOfLines={1} style={styles.label}>
            {label}
          </B3>
          {isValidElement(shown)
            ? shown
            : !isEmpty && (
                <B2 color={textColor} numberOfLines={trim ? 1 : undefined} style={styles.value}>
                  {shown}
                </B2>
              )}
        </Flex>
        {drawing && onIconPress ? (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={iconLabel}
            hitSlop={hitSlop(18)}
            onPress={onIconPress}
            style={styles.iconArea}
          >
            {drawing}
          </Pressable>
        ) : (
          drawing
        )}
      </Flex>
      {!hasValue && !!children && <View>{children}</View>}
    </>
  )

  if (!onPress) {
    return (
      <View testID={testID} style={styles.box(isTall)}>
        {content}
      </View>
    )
  }
  return (
    // Not a button, since the icon may be one.
    <Pressable
      {...pressWithKey('Enter', onPress)}
      accessibilityRole="link"
      testID={testID}
      onPress={onPress}
      style={({ pressed }) => [styles.box(isTall), pressed && styles.pressed]}
    >
      {content}
    </Pressable>
  )
}

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  box: (isTall: boolean) => ({
    gap: spacing.$2,
    minHeight: 48,
    paddingHorizontal: spacing.$3,
    paddingVertical: isTall ? 18 : 6.5,
    borderRadius: radius.box,
    backgroundColor: colors.fill,
  }),
  pressed: { backgroundColor: colors.stroke.weak },
  reversed: { flexDirection: 'row-reverse' },
  label: { lineHeight: 20 },
  value: { flexShrink: 1 },
  iconArea: { ...touchArea, borderRadius: radius.tag },
}))
