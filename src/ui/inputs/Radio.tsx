/*
 * Wraps `RadioMark` in a pressable that reports its own `value` to `onChange`, by a press or by
 * the space key. It holds no state, so the mark is filled only when the owner passes `checked`.
 */
import { Pressable, type PressableProps } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { pressWithKey } from '@/ui/buttons/pressWithKey'
import { markArea } from './markArea'
import { RadioMark } from './RadioMark'

interface RadioProps<Value> extends Pick<PressableProps, 'testID'> {
  accessibilityLabel: string
  checked?: boolean
  disabled?: boolean
  value?: Value
  onChange?: (value: Value) => void
}

/** The round mark of one option, alone. */
export function Radio<Value>({
  checked = false,
  disabled = false,
  value,
  onChange,
  ...pressProps
}: RadioProps<Value>) {
  // The cast covers a missing `value`: `onChange` then receives undefined, so give a `value`
  // whenever the handler uses its argument.
  const press = () => onChange?.(value as Value)
  return (
    <Pressable
      {...pressProps}
      {...(!disabled && pressWithKey(' ', press))}
      accessibilityRole="radio"
      aria-checked={checked}
      disabled={disabled}
      onPress={press}
      style={({ pressed }) => [styles.area, pressed && !disabled && styles.pressed]}
    >
      <RadioMark checked={checked} disabled={disabled} />
    </Pressable>
  )
}

const styles = StyleSheet.create(({ colors }) => ({
  area: markArea,
  pressed: { backgroundColor: colors.primary.$20 },
}))
