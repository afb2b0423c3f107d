import { Pressable, type PressableProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

interface BottomSheetBackdropProps extends Omit<PressableProps, 'style'> {
  handleClose(): void
  /** The place that the sheet gives to its backdrop. */
  style?: StyleProp<ViewStyle>
}

/** Lies unseen around a sheet and closes it when pressed. */
export function BottomSheetBackdrop({ handleClose, style, ...pressProps }: BottomSheetBackdropProps) {
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      {...pressProps}
      onPress={handleClose}
      style={[style, styles.backdrop]}
    />
  )
}

const styles = StyleSheet.create({
  backdrop: { width: '100%', height: '100%', backgroundColor: 'transparent' },
})
