import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

interface ContextualMenuBackdropProps {
  onPress?(): void
  style?: StyleProp<ViewStyle>
}

/** Lies behind a menu and closes it when pressed. The press has ended by then: no part of it is for what lies below. */
export const ContextualMenuBackdrop = ({ onPress, style }: ContextualMenuBackdropProps) => (
  <Pressable
    accessible={false}
    tabIndex={-1}
    onPress={onPress}
    style={[StyleSheet.absoluteFill, unmarked, style]}
  />
)

const unmarked = { cursor: 'auto', outlineWidth: 0 } as const
