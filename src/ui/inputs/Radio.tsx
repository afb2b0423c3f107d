import { Pressable, type PressableProps, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { pressWithKey } from '@/ui/buttons/pressWithKey'
import { markArea } from './markArea'

interface RadioProps<Value> extends Pick<PressableProps, 'accessibilityLabel' | 'testID' | 'tabIndex'> {
  checked?: boolean
  disabled?: boolean
  value?: Value
  onChange?: (value: Value) => void
}

/** The round mark of one option. */
export function Radio<Value>({
  checked = false,
  disabled = false,
  value,
  onChange,
  ...pressProps
}: RadioProps<Value>) {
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
      <View style={styles.ring(checked, disabled)}>{checked && <View style={styles.dot(disabled)} />}</View>
    </Pressable>
  )
}

const styles = StyleSheet.create(({ colors }) => ({
  area: markArea,
  pressed: { backgroundColor: colors.primary.$20 },
  ring: (checked: boolean, disabled: boolean) => ({
    alignItems: 'center',
    justifyContent: 'center',
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 1.75,
    borderColor: disabled ? colors.stroke.weak : checked ? colors.primary.$100 : colors.text.strong,
  }),
  dot: (disabled: boolean) => ({
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: disabled ? colors.stroke.weak : colors.primary.$100,
  }),
}))
