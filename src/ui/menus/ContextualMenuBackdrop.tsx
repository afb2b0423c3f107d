import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

interface ContextualMenuBackdropProps {
  onPress?(): void
  style?: StyleProp<ViewStyle>
}

/** Lies unseen behind a menu and closes it when pressed. */
export function ContextualMenuBackdrop({ onPress, style }: ContextualMenuBackdropProps) {
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={[StyleSheet.absoluteFill, style]} />
  )
}
