import {
  createContext,
  type ReactNode,
  type Ref,
  useContext,
  useImperativeHandle,
  useRef,
  useState,
} from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { t } from '@/i18n/i18n'
import { TopBar } from '@/ui/frames/TopBar'
import { Close } from '@/ui/icons/icons'
import { BottomSheetBackdrop } from './BottomSheetBackdrop'
import type { BottomSheetRef } from './bottomSheetRef'
import { Sheet, type SheetSettings } from './Sheet'
import { SheetDialog } from './SheetDialog'
import { sheetMargin } from './sheetMargin'
import type { SnapPoint } from './snapPoints'
import { useSheetBack } from './useSheetBack'
import { useSheetMoves } from './useSheetMoves'
import { FitsVisiblePart } from './visiblePart'

interface ScrollableBottomSheetProps extends SheetSettings {
  title: string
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
}

// The sheet takes its handle and backdrop as components: new ones would be built anew at every draw.
const FrameContext = createContext({} as Frame)

function TitleHandle() {
  const { title, onCloseRequest } = useContext(FrameContext)
  return (
    <TopBar
      type="sheet"
      title={title}
      actions={[{ action: 'close', icon: Close, label: t('close'), onPress: onCloseRequest }]}
    />
  )
}

function Backdrop({ style }: { style?: StyleProp<ViewStyle> }) {
  return <BottomSheetBackdrop style={style} handleClose={useContext(FrameContext).onCloseRequest} />
}

/** A titled sheet whose scroll areas fill exactly its visible part. */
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
  const [{ width: containerWidth, height: containerHeight }, setContainer] = useState({ width: 0, height: 0 })
  const { sheet, start, onLayout, move } = useSheetMoves(firstIndex, snapPoints)
  const isClosing = useRef(false)

  useImperativeHandle(ref, () => ({
    index,
    height: containerHeight,
    open() {
      if (index !== -1) return
      isClosing.current = false
      setIndex(0)
      move(0, component => component.collapse())
    },
    close() {
      if (index === -1) return
      isClosing.current = true
      setIndex(-1)
      move(-1, component => component.close())
    },
    snapToIndex(newIndex) {
      isClosing.current = false
      setIndex(newIndex)
      move(newIndex, component => component.snapToIndex(newIndex))
    },
  }))

  const isOpen = index !== -1
  useSheetBack(isOpen, onCloseRequest)
  return (
    <FrameContext value={{ title, onCloseRequest }}>
      <SheetDialog
        isOpen={isOpen}
        label={title}
        onEscape={onCloseRequest}
        onLayout={({ nativeEvent }) => {
          setContainer(nativeEvent.layout)
          onLayout()
        }}
      >
        <Sheet
          key={start}
          ref={sheet}
          index={start}
          handleComponent={TitleHandle}
          backdropComponent={isOpen ? Backdrop : undefined}
          enableContentPanningGesture={false}
          style={{ marginHorizontal: sheetMargin(containerWidth) }}
          {...settings}
          snapPoints={snapPoints}
          onChange={(newIndex, newPosition, kind) => {
            // It can miss that it is to close while it is on its way up.
            if (isClosing.current && newIndex !== -1) return move(-1, component => component.close())
            isClosing.current = false
            setIndex(newIndex)
            onChange?.(newIndex, newPosition, kind)
          }}
          onClose={() => {
            // One that never arrived does not tell that it has left.
            if (isClosing.current) onChange?.(-1, 0, 0)
            isClosing.current = false
            onCloseRequest()
          }}
        >
          <FitsVisiblePart value>{children}</FitsVisiblePart>
        </Sheet>
      </SheetDialog>
    </FrameContext>
  )
}
