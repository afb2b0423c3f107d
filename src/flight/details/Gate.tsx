/*
 * Draws a gate number beside a direction icon on a coloured sign, which turns grey-toned through
 * the stroke colours when disabled.
 */
import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { GateDirection } from '@/ui/icons/icons'
import { B1 } from '@/ui/text/Type'

/** The sign of a gate, as it hangs in an airport. */
export function Gate({ children, disabled = false }: { children: string; disabled?: boolean }) {
  const { colors, components } = useUnistyles().theme
  // Shared by icon and text. It must switch together with the background in the styles below, or
  // the sign would mix both looks.
  const color = disabled ? colors.stroke.strong : components.Gate.text.color
  return (
    <View style={styles.sign(disabled)}>
      <GateDirection width={18} height={18} color={color} />
      <B1 code color={color} numberOfLines={1}>
        {children}
      </B1>
    </View>
  )
}

const styles = StyleSheet.create(({ colors, components, radius, spacing }) => ({
  // A function rather than a plain object, so the background can depend on the prop at render
  // time.
  sign: (disabled: boolean) => ({
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.$1,
    height: 28,
    paddingHorizontal: spacing.$2,
    borderRadius: radius.badge,
    backgroundColor: disabled ? colors.stroke.weak : components.Gate.backgroundColor,
  }),
}))
