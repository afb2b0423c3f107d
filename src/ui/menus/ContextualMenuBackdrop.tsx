import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

interface ContextualMenuBackdropProps {
  onPress?(): void
  style?: StyleProp<ViewStyle>
}

/** Lies behind a menu and closes it when pressed. Not a button, since those take the keyboard's focus. */
export function ContextualMenuBackdrop({ onPress, style }: ContextualMenuBackdropProps) {
  return (
    <View
      onStartShouldSetResponder={() => true}
      onResponderRelease={onPress}
      style={[StyleSheet.absoluteFill, style]}
    />
  )
}
