/*
 * Draws a check box whose state belongs to the caller: a press only reports the wanted state, and
 * the box changes once `checked` does. Pointer and space bar share one handler, and disabling
 * switches off both.
 */
import { Pressable, type PressableProps, View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { pressWithKey } from '@/ui/buttons/pressWithKey'
import { Check, Stroke } from '@/ui/icons/icons'
import { markArea } from './markArea'

interface CheckBoxProps<Value> extends Pick<PressableProps, 'testID'> {
  accessibilityLabel: string
  checked?: boolean
  /** Shows a dash in place of the check mark. */
  indeterminate?: boolean
  disabled?: boolean
  /**
   * Turns off only the tint behind a pressed box; the press itself still counts.
   */
  disablePressBackdrop?: boolean
  /** Comes back to `onChange` when the box becomes checked. */
  value?: Value
  onChange?: (checked: boolean, value?: Value) => void
}

export function CheckBox<Value>({
  checked = false,
  indeterminate = false,
  disabled = false,
  disablePressBackdrop = false,
  value,
  onChange,
  ...pressProps
}: CheckBoxProps<Value>) {
  const { colors } = useUnistyles().theme
  // Checking hands `value` back, unchecking reports `false` alone, so a caller must not look for
  // the value there.
  const press = () => (checked ? onChange?.(false) : onChange?.(true, value))
  return (
    <Pressable
      {...pressProps}
      {...(!disabled && pressWithKey(' ', press))}
      accessibilityRole="checkbox"
      aria-checked={checked && indeterminate ? 'mixed' : checked}
      disabled={disabled}
      onPress={press}
      style={({ pressed }) => [
        styles.area,
        pressed && !disabled && !disablePressBackdrop && { backgroundColor: colors.primary.$20 },
      ]}
    >
      <View style={styles.box(checked, disabled)}>
        {checked &&
          (indeterminate ? (
            <Stroke width={12} color={colors.background} />
          ) : (
            <Check width={14} color={colors.background} />
          ))}
      </View>
    </Pressable>
  )
}

const styles = StyleSheet.create(({ colors, radius }) => ({
  area: markArea,
  // Disabled outranks checked when the colour is chosen. Border and fill share that colour, so a
  // checked box looks solid. `indeterminate` has no effect here, nor does it show while `checked`
  // is false.
  box: (checked: boolean, disabled: boolean) => {
    const color = disabled ? colors.stroke.weak : checked ? colors.primary.$100 : colors.text.weak
    return {
      alignItems: 'center',
      justifyContent: 'center',
      width: 18,
      height: 18,
      borderWidth: 1.75,
      borderRadius: radius.checkbox,
      borderColor: color,
      ...(checked && { backgroundColor: color }),
    }
  },
}))
