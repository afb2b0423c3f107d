import type { View } from 'react-native'
import type { KeyPress } from '@/ui/buttons/pressWithKey'

/** Lets the arrow keys of a browser move the focus among the rows of a menu. */
export const arrowKeys = (rows: (View | null)[]) => ({
  onKeyDown(event: KeyPress) {
    const step = { ArrowDown: 1, ArrowUp: -1 }[event.key]
    if (!step) return
    event.preventDefault()
    const stops = rows.filter(row => row !== null)
    const current = stops.indexOf(event.target as View)
    stops.at((current + step) % stops.length)?.focus()
  },
})
