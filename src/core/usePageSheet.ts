import { useRef } from 'react'
import { isIphoneNotch, isModeSplitView } from '@/ui/screen'
import type { BottomSheetRef } from '@/ui/sheets/bottomSheetRef'
import { dropPage, uncoverMap } from './navigation'

/** Beside the map the sheet fills its column; above a sheet over the map some of it shows. */
function pageHeight() {
  if (isModeSplitView()) return '100%'
  return isIphoneNotch ? '85%' : '90%'
}

/** The properties of a titled sheet that is a page of its own, by the page's key. */
export function usePageSheet(page: string) {
  const sheet = useRef<BottomSheetRef>(null)
  return {
    ref: sheet,
    index: 0,
    snapPoints: [pageHeight()],
    onCloseRequest: () => sheet.current?.close(),
    onAnimate: (_: number, index: number) => {
      if (index === -1) uncoverMap()
    },
    onChange: (index: number) => {
      if (index === -1) dropPage(page)
    },
  }
}
