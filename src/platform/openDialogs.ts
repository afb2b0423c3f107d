import { useEffect, useEffectEvent } from 'react'

const closers: (() => void)[] = []

/** Menus, pickers and dialogs stand above all pages. */
export function useDialog(isOpen: boolean, close: () => void) {
  const end = useEffectEvent(close)
  useEffect(() => {
    if (!isOpen) return
    const closer = () => end()
    closers.push(closer)
    return () => void closers.splice(closers.indexOf(closer), 1)
  }, [isOpen])
}

/** For a page that opens unasked, such as by a link: it would else lie below them. */
export function closeDialogs() {
  for (const close of [...closers].reverse()) close()
}
