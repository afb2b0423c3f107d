import { useContext, useEffect, useEffectEvent } from 'react'
import { lifecycle } from '@/platform/lifecycle'
import { OwnPageContext } from './frames/ownPage'

let openPages = () => ['']

/** The app tells once how to find its open pages, by keys and the one on top last. */
export function bindPages(pages: () => string[]) {
  openPages = pages
}

/**
 * Gives the system's back button and Escape to what is open. The newest is asked first, and what lies under a page that
 * has opened since waits until it is on top again. An answer of false leaves the press to the next one.
 */
export function useBack(isOpen: boolean, answer: () => unknown) {
  const handle = useEffectEvent(answer)
  const { key } = useContext(OwnPageContext)
  useEffect(() => {
    if (!isOpen) return
    const below = [...openPages(), key] // the first page opens before the list knows it
    return lifecycle.onBack(() => below.includes(openPages().at(-1)!) && handle() !== false)
  }, [isOpen, key])
}
