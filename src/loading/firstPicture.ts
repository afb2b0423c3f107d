import { useSyncExternalStore } from 'react'

let isShown = false
let tell = () => {}

/** Resolves when the first page shows, or the map with its ground. Until then the rest of the app keeps out of its way. */
export const firstPicture = new Promise<void>(resolve => {
  tell = resolve
})

export function showFirstPicture() {
  isShown = true
  tell()
}

function subscribe(listener: () => void) {
  firstPicture.then(listener)
  return () => {}
}

export const useIsPictured = () => useSyncExternalStore(subscribe, () => isShown)
