import { TouchableOpacity, type TouchableOpacityProps, View } from 'react-native'

/** Can be pressed when there is something to do. */
export function ButtonOrView(props: TouchableOpacityProps) {
  return props.onPress ? <TouchableOpacity accessibilityRole="button" {...props} /> : <View {...props} />
}
