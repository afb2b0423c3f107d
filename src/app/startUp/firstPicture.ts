import { useEffect, useSyncExternalStore } from 'react'
import { useSelector } from '@/store/hooks'

let isShown = false
const listeners = new Set<() => void>()

/** The map shows aircraft, or its ground where none come. Until then the rest of the app keeps out of its way. */
export function showFirstPicture() {
  if (isShown) return
  isShown = true
  for (const listener of listeners) listener()
}

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => listeners.delete(listener)
}

export const useIsPictured = () => useSyncExternalStore(subscribe, () => isShown)

/** Tells of the first picture when a frame has shown aircraft on a map that is ready. */
export function useFirstAircraft(isMapReady: boolean) {
  const areDrawn = useSelector(state => isMapReady && state.mapMarkers.data.length > 0)
  useEffect(() => {
    if (areDrawn) requestAnimationFrame(() => setTimeout(showFirstPicture))
  }, [areDrawn])
}
