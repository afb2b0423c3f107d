import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'

/** The ring of an option, with a dot in it when the option is the chosen one. */
export const RadioMark = ({ checked, disabled }: { checked: boolean; disabled: boolean }) => (
  <View style={styles.ring(checked, disabled)}>{checked && <View style={styles.dot(disabled)} />}</View>
)

const styles = StyleSheet.create(({ colors }) => ({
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
