/*
 * Shows a label with a value, a placeholder or free content below it, and optionally an icon
 * beside them. The first lines of DetailBox settle which of the three is shown, and height,
 * chevron and icon position follow from that. The content is built once and put in a Pressable or
 * a plain View, depending on onPress. An icon with a press of its own is drawn as a sibling over
 * the box, while an empty place of the same size holds its room in the row.
 */
import { isValidElement, type ReactNode } from 'react'
import { Pressable, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { hitSlop, touchArea } from '@/ui/buttons/touchArea'
import type { IconComponent } from '@/ui/icons/glyph'
import { ChevronRight } from '@/ui/icons/icons'
import { Flex } from '@/ui/layout/Flex'
import { useIsInColumn } from '@/ui/layout/Grid'
import { Skeleton } from '@/ui/text/Skeleton'
import { B2, B3 } from '@/ui/text/Type'
import type { ColorPath } from '@/ui/theme/colors'

interface DetailBoxBasics {
  label: string
  value?: ReactNode
  /** Stands before the value, such as a flag. */
  leading?: ReactNode
  /** Stands in the value's place when there is neither a value nor `children`. */
  placeholder?: string
  /** Stands below the label when there is no value. */
  children?: ReactNode
  onPress?(): void
  icon?: IconComponent
  iconColor?: ColorPath
  iconPosition?: 'start' | 'end'
  /** Keeps a long text on one line. */
  trim?: boolean
  /** Greys the texts; presses still count. */
  disabled?: boolean
  size?: 'lg' | 'sm'
  testID?: string
}

interface IconPress {
  /** Gives the icon a press area of its own. */
  onIconPress(): void
  /** What a screen reader says of it. */
  iconLabel: string
}

/**
 * Both icon props or neither: the second half of the union forbids each of them, so a pressable
 * icon without a label does not compile.
 */
type DetailBoxProps = DetailBoxBasics & (IconPress | { [Key in keyof IconPress]?: undefined })

/** One fact under its label. */
export function DetailBox({
  label,
  value,
  leading,
  placeholder,
  children,
  onPress,
  icon,
  iconColor,
  iconPosition = 'end',
  onIconPress,
  iconLabel,
  trim = true,
  disabled = false,
  size,
  testID,
}: DetailBoxProps) {
  const isInColumn = useIsInColumn()
  // 0 and '' count as values, so a figure of 0 is shown, and '' still keeps children and
  // placeholder away.
  const hasValue = value !== undefined && value !== null && value !== false
  // With a null value and children given this is undefined, and the placeholder stays out; without
  // children it is the placeholder.
  const shown = hasValue ? value : children ? undefined : placeholder
  const isEmpty = shown === undefined || shown === ''
  // Without a size, the box is tall only when the label stands alone.
  const isTall = size ? size === 'lg' : isEmpty && !children
  const textColor = disabled ? 'stroke.strong' : 'text.strong'

  // A chevron appears by itself only where a shown value can be pressed; a given icon goes before
  // it.
  const Glyph = icon ?? (hasValue && !isEmpty && onPress ? ChevronRight : undefined)
  const drawing = Glyph && <Glyph width={ICON_SIZE} height={ICON_SIZE} color={iconColor ?? textColor} />

  // An element is drawn as it is, so trim and the grey of disabled do not reach it.
  const text = isValidElement(shown) ? (
    shown
  ) : (
    <B2 color={textColor} numberOfLines={trim ? 1 : undefined} style={styles.value}>
      {shown}
    </B2>
  )
  const content = (
    <>
      <Flex row align="center" gap="$2" style={iconPosition === 'start' && styles.reversed}>
        <Flex grow={1} shrink={1}>
          <B3 bold adjustsFontSizeToFit color={textColor} numberOfLines={2} style={styles.label}>
            {label}
          </B3>
          {!isEmpty &&
            (hasValue && leading ? (
              <Flex row align="center" gap="$2">
                {leading}
                {text}
              </Flex>
            ) : (
              text
            ))}
        </Flex>
        {onIconPress ? <View style={styles.iconPlace} /> : drawing}
      </Flex>
      {!hasValue && !!children && <View>{children}</View>}
    </>
  )

  return (
    <View style={isInColumn && styles.grown}>
      {onPress ? (
        <Pressable
          accessibilityRole="button"
          testID={testID}
          onPress={onPress}
          style={({ pressed }) => [styles.box(isTall), pressed && styles.pressed]}
        >
          {content}
        </Pressable>
      ) : (
        <View testID={testID} style={styles.box(isTall)}>
          {content}
        </View>
      )}
      {onIconPress && (
        // Lies over the box: a button within a button could not be reached by a screen reader.
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={iconLabel}
          hitSlop={hitSlop(ICON_SIZE)}
          onPress={onIconPress}
          style={styles.iconArea(iconPosition, isTall, !hasValue && !!children)}
        >
          {drawing}
        </Pressable>
      )}
    </View>
  )
}

// A real box with a dash for its value, so the skeleton takes the low padding of a box with a
// value.
DetailBox.Skeleton = () => (
  <Skeleton style={styles.skeleton}>
    <DetailBox label="-" value="-" />
  </Skeleton>
)

const ICON_SIZE = 18
const LABEL_HEIGHT = 20
/**
 * Shared by box and iconArea, which must start at the same height: beside the label of a low box
 * the icon's area begins 6.5 down and is 20 high, like one line of the label.
 */
const padding = (isTall: boolean) => (isTall ? 18 : 6.5)

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  grown: { flexGrow: 1 },
  box: (isTall: boolean) => ({
    flexGrow: 1,
    justifyContent: isTall ? 'center' : undefined,
    gap: spacing.$2,
    minHeight: 48,
    paddingHorizontal: spacing.$3,
    paddingVertical: padding(isTall),
    borderRadius: radius.box,
    backgroundColor: colors.fill,
  }),
  pressed: { backgroundColor: colors.stroke.weak },
  skeleton: { borderRadius: radius.box },
  reversed: { flexDirection: 'row-reverse' },
  label: { lineHeight: LABEL_HEIGHT },
  value: { flexShrink: 1 },
  iconPlace: { width: ICON_SIZE, height: ICON_SIZE },
  // Level with the label when more stands below that, else in the middle.
  iconArea: (position: 'start' | 'end', isTall: boolean, besideLabel: boolean) => ({
    ...touchArea,
    position: 'absolute',
    [position === 'start' ? 'left' : 'right']: spacing.$3,
    top: besideLabel ? padding(isTall) : 0,
    ...(besideLabel ? { height: LABEL_HEIGHT } : { bottom: 0 }),
    justifyContent: 'center',
    borderRadius: radius.tag,
  }),
}))
