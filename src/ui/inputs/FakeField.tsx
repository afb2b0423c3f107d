/*
 * Draws a box in the look of a text field whose content is the `children` given to it, with a
 * label and hint above and a clear button beside. It keeps no value of its own: pressing runs
 * `onPress` and clearing runs `onClear`, and the owner answers by passing other `children`. Three
 * ids built from one `useId` join label, hint and value into the accessible name of the pressable
 * area.
 */
import { isValidElement, type ReactNode, useId, useRef } from 'react'
import { Pressable, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { t } from '@/i18n/i18n'
import { InlineButton } from '@/ui/buttons/InlineButton'
import { Flex } from '@/ui/layout/Flex'
import { B1, B2, B4 } from '@/ui/text/Type'

interface FakeFieldProps {
  /** The chosen value; nothing while none is chosen. */
  children?: ReactNode
  label?: string
  hint?: string
  placeholder?: string
  disabled?: boolean
  /** Makes the field stand out while it holds a value. */
  highlight?: boolean
  /**
   * Without it the area is a plain `View` that has no button role and can't be pressed.
   */
  onPress?(): void
  onClear?(): void
}

/** Looks like a text field, but opens a picker when pressed. */
export function FakeField({
  children,
  label,
  hint,
  placeholder,
  disabled = false,
  highlight = false,
  onPress,
  onClear,
}: FakeFieldProps) {
  const id = useId()
  const area = useRef<View>(null)
  // Needs a value, a handler and an enabled field. A value of 0 or an empty string counts as none,
  // here and for the placeholder, so pass text such as "0" to show zero.
  const isClearable = !!children && !!onClear && !disabled
  const Area = onPress ? Pressable : View

  // The button for it goes away with the value.
  function clear() {
    // Moves the focus first, while the button still exists; otherwise the focus would be lost when
    // the button is removed.
    area.current?.focus()
    onClear?.()
  }

  return (
    <Flex gap="$1">
      {!!label && (
        <B2 bold id={`${id}label`} transform="capitalize" color={disabled ? 'stroke.strong' : 'text.strong'}>
          {label}
        </B2>
      )}
      {!!hint && (
        <B4 weak id={`${id}hint`}>
          {hint}
        </B4>
      )}
      <Flex row align="center" style={styles.box(highlight && !!children, disabled)}>
        <Area
          ref={area}
          {...(onPress && { accessibilityRole: 'button', disabled, onPress })}
          aria-labelledby={`${id}label ${id}hint ${id}value`}
          style={styles.area}
        >
          <View id={`${id}value`} style={styles.value}>
            {isValidElement(children) ? (
              children
            ) : (
              <B1 adjustsFontSizeToFit numberOfLines={1} color={children ? 'text.strong' : 'stroke.strong'}>
                {children || placeholder}
              </B1>
            )}
          </View>
        </Area>
        {isClearable && (
          <InlineButton
            iconStyle={{ width: 16, height: 16 }}
            accessibilityLabel={t('clear')}
            onPress={clear}
          />
        )}
      </Flex>
    </Flex>
  )
}

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  // The spreads go from weak to strong: a disabled field that is also highlighted ends up with the
  // disabled colours.
  box: (isHighlighted: boolean, disabled: boolean) => ({
    height: 48,
    paddingRight: spacing.$1,
    borderWidth: 1,
    borderRadius: radius.inputField,
    borderColor: colors.fill,
    backgroundColor: colors.fill,
    ...(isHighlighted && { borderColor: colors.primary.$60, backgroundColor: colors.primary.$5 }),
    ...(disabled && { borderColor: colors.stroke.weak, backgroundColor: colors.stroke.weak }),
  }),
  area: {
    // Not `flex`, by which phones give it no room in a field as wide as its value.
    flexGrow: 1,
    flexShrink: 1,
    alignSelf: 'stretch',
    justifyContent: 'center',
    paddingHorizontal: spacing.$4,
    borderRadius: radius.inputField,
  },
  value: { flexDirection: 'row', alignItems: 'center' },
}))
