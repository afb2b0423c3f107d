/*
 * Draws the dimming layer of a bottom sheet. Its opacity follows the sheet's position, and a press
 * on it runs `onPress` if there is one, or else closes the sheet.
 */
import { type BottomSheetBackdropProps, useBottomSheet } from '@gorhom/bottom-sheet'
import { Pressable, StyleSheet as System, View } from 'react-native'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import { StyleSheet } from 'react-native-unistyles'

interface ActionSheetBackdropProps extends BottomSheetBackdropProps {
  /**
   * With false and no `onPress`, presses do nothing; an `onPress` is still called when this is
   * false.
   */
  closeOnPress?: boolean
  /** Takes the place of closing the sheet. */
  onPress?(): void
}

/** Dims the screen behind a sheet, the more the further the sheet is open. */
export function ActionSheetBackdrop({
  animatedIndex,
  style,
  closeOnPress = true,
  onPress,
}: ActionSheetBackdropProps) {
  const { close } = useBottomSheet()
  // The index is -1 when closed and 0 at the first snap point: -0.5 gives 0.5, and index 1 would
  // give 2 without the cap.
  const shade = useAnimatedStyle(() => ({ opacity: Math.min(1, animatedIndex.value + 1) }))
  return (
    <Animated.View style={[style, shade]}>
      <View style={[System.absoluteFill, styles.backdrop]}>
        {(closeOnPress || onPress) && (
          <Pressable
            accessible={false}
            tabIndex={-1}
            onPress={() => (onPress ? onPress() : close())}
            style={System.absoluteFill}
          />
        )}
      </View>
    </Animated.View>
  )
}

const styles = StyleSheet.create(theme => ({
  backdrop: { backgroundColor: theme.colors.backdrop },
}))
