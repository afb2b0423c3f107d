import { useRef } from 'react'
import { isIphoneNotch, isModeSplitView } from '@/ui/screen'
import type { BottomSheetRef } from './bottomSheetRef'

/** Beside the map the sheet fills its column; above a sheet over the map some of it shows. */
function pageHeight() {
  if (isModeSplitView()) return '100%'
  return isIphoneNotch ? '85%' : '90%'
}

interface PageSheetEvents {
  /** The sheet begins to slide away. */
  onLeave(): void
  /** It is gone. */
  onLeft(): void
}

/** The properties of a titled sheet that is a page of its own. */
export function usePageSheet({ onLeave, onLeft }: PageSheetEvents) {
  const sheet = useRef<BottomSheetRef>(null)
  return {
    ref: sheet,
    index: 0,
    snapPoints: [pageHeight()],
    // Before its first layout there is nothing to slide.
    onCloseRequest: () => (sheet.current?.height ? sheet.current.close() : onLeft()),
    onAnimate: (_: number, index: number) => {
      if (index === -1) onLeave()
    },
    onChange: (index: number) => {
      if (index === -1) onLeft()
    },
  }
}
