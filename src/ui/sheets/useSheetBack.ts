import { useEffect, useEffectEvent } from 'react'
import { lifecycle } from '@/platform/lifecycle'
import { currentPage } from '@/ui/frames/goBack'

/** Gives the system's back button and Escape to a sheet, unless a page has opened above it since. */
export function useSheetBack(isUp: boolean, lower: () => void) {
  const answer = useEffectEvent(lower)
  useEffect(() => {
    if (!isUp) return
    const page = currentPage()
    return lifecycle.onBack(() => {
      if (currentPage() !== page) return false
      answer()
      return true
    })
  }, [isUp])
}
