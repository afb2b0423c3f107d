import SystemSheet, {
  type BottomSheetBackgroundProps,
  type BottomSheetProps,
  BottomSheetView,
  useBottomSheetTimingConfigs,
} from '@gorhom/bottom-sheet'
import { type ReactNode, type Ref, useMemo, useRef, useState } from 'react'
import { type LayoutChangeEvent, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { drags } from '@/platform/drags'
import { SheetHandle } from '@/ui/frames/SheetHandle'
import { StandingContext, useStanding } from './Later'
import { SheetFrame, SheetFrameContext } from './SheetFrame'
import { type SnapPoint, useSnapPoints } from './snapPoints'
import { useSheetGestures } from './useSheetGestures'

/** What callers can set of the sheet itself. It goes before what the kit sets. */
export type SheetSettings = Omit<BottomSheetProps, 'snapPoints' | 'onClose' | 'children'>

interface SheetProps extends SheetSettings {
  snapPoints?: SnapPoint[]
  /** Of the animation, in milliseconds. */
  duration?: number
  onClose?(): void
  children?: ReactNode
  ref?: Ref<SystemSheet>
}

const Handle = () => <SheetHandle />

function SheetBackground({ style }: BottomSheetBackgroundProps) {
  return <View pointerEvents="none" style={[styles.background, style]} />
}

const NoBackground = () => null

/** The sheet component in the kit's look. */
export function Sheet({
  snapPoints = [],
  duration = 300,
  onAnimate,
  onChange,
  handleComponent: Head = Handle,
  backgroundComponent = SheetBackground,
  enableHandlePanningGesture: isDraggable = true,
  enableDynamicSizing = false,
  style,
  children,
  ...settings
}: SheetProps) {
  const { isStanding, onSlide } = useStanding(duration)
  const goal = useRef(-1)
  const tellSlide: SheetSettings['onAnimate'] = (from, to, ...positions) => {
    goal.current = to
    onSlide(to)
    onAnimate?.(from, to, ...positions)
  }
  const [headHeight, setHeadHeight] = useState(0)
  const frame = useMemo(
    () => ({
      Ground: backgroundComponent ?? NoBackground,
      Head,
      isDraggable,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => setHeadHeight(nativeEvent.layout.height),
    }),
    [backgroundComponent, Head, isDraggable],
  )
  const belowHead = Head && <View style={{ height: headHeight }} />
  return (
    <SheetFrameContext value={frame}>
      <SystemSheet
        animationConfigs={useBottomSheetTimingConfigs({ duration })}
        gestureEventsHandlersHook={useSheetGestures}
        {...drags.vertical}
        enablePanDownToClose
        // Pulled further than it goes, the sheet would lay out its content anew in every frame.
        enableOverDrag={false}
        overDragResistanceFactor={0}
        // Else screen readers take the whole sheet for one slider.
        accessible={false}
        accessibilityRole={null}
        accessibilityLabel={null}
        {...settings}
        {...useSnapPoints(snapPoints)}
        enableDynamicSizing={enableDynamicSizing}
        handleComponent={null}
        backgroundComponent={SheetFrame}
        onAnimate={tellSlide}
        onChange={(index, position, type) => {
          // Where the user wants no motion, the component arrives at once and tells of no slide.
          if (index !== goal.current) tellSlide(goal.current, index, position, position)
          onChange?.(index, position, type)
        }}
        style={[ownLayer, style]}
      >
        <StandingContext value={isStanding}>
          {enableDynamicSizing ? (
            <BottomSheetView>
              {belowHead}
              {children}
            </BottomSheetView>
          ) : (
            <>
              {belowHead}
              <View style={fill}>{children}</View>
            </>
          )}
        </StandingContext>
      </SystemSheet>
    </SheetFrameContext>
  )
}

// Browsers then move the sheet without drawing it.
const ownLayer = { willChange: 'transform' } as object
const fill = { flex: 1 }

const styles = StyleSheet.create(theme => ({
  background: {
    borderTopLeftRadius: theme.radius.sheet,
    borderTopRightRadius: theme.radius.sheet,
    backgroundColor: theme.colors.background,
  },
}))
