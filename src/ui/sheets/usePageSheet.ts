import { useRef } from 'react'
import { isIphoneNotch, isModeSplitView } from '@/ui/screen'
import type { BottomSheetRef } from './bottomSheetRef'

/** Beside the map the sheet fills its column; above a sheet over the map some of it shows. */
function pageHeight() {
  if (isModeSplitView()) return '100%'
  return isIphoneNotch ? '85%' : '90%'
}

/** The properties of a titled sheet that is a page of its own: it slides down before the page is left. */
export function usePageSheet(leave: () => void) {
  const sheet = useRef<BottomSheetRef>(null)
  return {
    ref: sheet,
    index: 0,
    snapPoints: [pageHeight()],
    // Before its first layout there is nothing to slide.
    onCloseRequest: () => (sheet.current?.height ? sheet.current.close() : leave()),
    onChange: (index: number) => {
      if (index === -1) leave()
    },
  }
}
