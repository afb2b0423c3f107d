import { BottomSheetView } from '@gorhom/bottom-sheet'
import { createContext, type ReactNode, type Ref, useContext, useImperativeHandle, useState } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { t } from '@/i18n/i18n'
import { TopBar } from '@/ui/frames/TopBar'
import { Close } from '@/ui/icons/icons'
import { BottomSheetBackdrop } from './BottomSheetBackdrop'
import type { BottomSheetRef } from './bottomSheetRef'
import { Sheet, type SheetSettings } from './Sheet'
import { SheetDialog } from './SheetDialog'
import { type SnapPoint, useSnapPoints } from './snapPoints'
import { useSheetMoves } from './useSheetMoves'

export interface ScrollableBottomSheetProps extends SheetSettings {
  title?: string
  snapPoints: SnapPoint[]
  /** Where the sheet starts; -1 is closed. */
  index?: number
  /** Of the animation, in milliseconds. */
  duration?: number
  /** Asks the caller to close the sheet, or says that it has closed. */
  onCloseRequest(): void
  children?: ReactNode
  ref?: Ref<Omit<BottomSheetRef, 'expand' | 'collapse'>>
}

interface Frame {
  title?: string
  onCloseRequest(): void
  setHandleHeight(height: number): void
  setContainerHeight(height: number): void
}

// The sheet takes its handle and backdrop as components: new ones would be built anew at every draw.
const FrameContext = createContext({} as Frame)

function TitleHandle() {
  const { title, onCloseRequest, setHandleHeight } = useContext(FrameContext)
  return (
    <View onLayout={({ nativeEvent }) => setHandleHeight(nativeEvent.layout.height)}>
      <TopBar
        type="sheet"
        title={title}
        actions={[{ action: 'close', icon: Close, label: t('close'), onPress: onCloseRequest }]}
      />
    </View>
  )
}

function Backdrop({ style }: { style?: StyleProp<ViewStyle> }) {
  const { onCloseRequest, setContainerHeight } = useContext(FrameContext)
  return (
    <BottomSheetBackdrop
      style={style}
      handleClose={onCloseRequest}
      onLayout={({ nativeEvent }) => setContainerHeight(nativeEvent.layout.height)}
    />
  )
}

/** A titled sheet whose content fills exactly its visible part. */
export function ScrollableBottomSheet({
  title,
  snapPoints,
  index: firstIndex = -1,
  onChange,
  onCloseRequest,
  children,
  ref,
  ...settings
}: ScrollableBottomSheetProps) {
  const [index, setIndex] = useState(firstIndex)
  const [handleHeight, setHandleHeight] = useState(0)
  const [containerHeight, setContainerHeight] = useState(0)
  const points = useSnapPoints(snapPoints, containerHeight)
  const { sheet, start, onLayout, move } = useSheetMoves(firstIndex)
  const position = useSharedValue(0)
  const visiblePart = useAnimatedStyle(() => ({
    height: Math.max(0, containerHeight - position.value - handleHeight),
  }))

  useImperativeHandle(ref, () => ({
    index,
    height: containerHeight,
    open() {
      if (index !== -1) return
      setIndex(0)
      move(0, component => component.collapse())
    },
    close() {
      if (index === -1) return
      setIndex(-1)
      move(-1, component => component.close())
    },
    snapToIndex(newIndex) {
      setIndex(newIndex)
      move(newIndex, component => component.snapToIndex(Math.min(newIndex, points.length - 1)))
    },
  }))

  const isOpen = index !== -1
  return (
    <FrameContext value={{ title, onCloseRequest, setHandleHeight, setContainerHeight }}>
      <SheetDialog isOpen={isOpen} label={title} onEscape={onCloseRequest} onLayout={onLayout}>
        <Sheet
          key={start}
          ref={sheet}
          index={Math.min(start, points.length - 1)}
          animatedPosition={position}
          handleComponent={TitleHandle}
          backdropComponent={isOpen ? Backdrop : undefined}
          enableContentPanningGesture={false}
          {...settings}
          snapPoints={points}
          onChange={(newIndex, newPosition, kind) => {
            setIndex(newIndex)
            onChange?.(newIndex, newPosition, kind)
          }}
          onClose={onCloseRequest}
        >
          <BottomSheetView style={fill}>
            <Animated.View style={visiblePart}>{children}</Animated.View>
          </BottomSheetView>
        </Sheet>
      </SheetDialog>
    </FrameContext>
  )
}

const fill = { flex: 1 }
