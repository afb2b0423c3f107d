import SystemSheet, {
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
  type BottomSheetProps,
  useBottomSheetTimingConfigs,
} from '@gorhom/bottom-sheet'
import { type ReactNode, type Ref, useCallback } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { SheetHandle } from '@/ui/frames/SheetHandle'

/** What callers can set of the sheet itself. It goes before what the kit sets. */
export type SheetSettings = Omit<BottomSheetProps, 'snapPoints' | 'onClose' | 'children'>

interface SheetProps extends SheetSettings {
  snapPoints?: BottomSheetProps['snapPoints']
  /** Of the animation, in milliseconds. */
  duration?: number
  /** Hears the height of the area in which the sheet moves. */
  onMeasure?(height: number): void
  onClose?(): void
  children?: ReactNode
  ref?: Ref<SystemSheet>
}

const Handle = () => <SheetHandle />

function SheetBackground({ style }: BottomSheetBackgroundProps) {
  return <View pointerEvents="none" style={[styles.background, style]} />
}

/** The sheet component in the kit's look. */
export function Sheet({ duration = 300, onMeasure, children, ...settings }: SheetProps) {
  // Touches beside the sheet reach what lies under it.
  const Backdrop = useCallback(
    ({ style }: BottomSheetBackdropProps) => (
      <View
        pointerEvents="none"
        style={style}
        onLayout={({ nativeEvent }) => onMeasure?.(nativeEvent.layout.height)}
      />
    ),
    [onMeasure],
  )
  return (
    <SystemSheet
      animationConfigs={useBottomSheetTimingConfigs({ duration })}
      handleComponent={Handle}
      backdropComponent={Backdrop}
      backgroundComponent={SheetBackground}
      enablePanDownToClose
      enableHandlePanningGesture
      enableDynamicSizing={false}
      // Else screen readers take the whole sheet for one slider.
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
      {...settings}
    >
      {children}
    </SystemSheet>
  )
}

const styles = StyleSheet.create(theme => ({
  background: {
    borderTopLeftRadius: theme.radius.sheet,
    borderTopRightRadius: theme.radius.sheet,
    backgroundColor: theme.colors.background,
  },
}))
