import { createContext, type ReactNode, type Ref, useContext, useState } from 'react'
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
import { useOpening } from './useOpening'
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
  ref?: Ref<BottomSheetRef>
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
  onAnimate,
  onChange,
  onCloseRequest,
  children,
  ref,
  ...settings
}: ScrollableBottomSheetProps) {
  const [width, setWidth] = useState(0)
  const { index, start, onLayout, component } = useOpening({
    ref,
    firstIndex,
    snapPoints,
    onAnimate,
    onChange,
    onClosed: onCloseRequest,
  })
  const isOpen = index !== -1
  return (
    <FrameContext value={{ title, onCloseRequest }}>
      <SheetDialog
        isOpen={isOpen}
        label={title}
        onEscape={onCloseRequest}
        onLayout={event => {
          setWidth(event.nativeEvent.layout.width)
          onLayout(event)
        }}
      >
        <Sheet
          key={start}
          handleComponent={TitleHandle}
          backdropComponent={isOpen ? Backdrop : undefined}
          enableContentPanningGesture={false}
          style={{ marginHorizontal: sheetMargin(width) }}
          {...settings}
          {...component}
          snapPoints={snapPoints}
        >
          <FitsVisiblePart value>{children}</FitsVisiblePart>
        </Sheet>
      </SheetDialog>
    </FrameContext>
  )
}
