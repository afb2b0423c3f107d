import { CARD_HEIGHT } from '@/map/heights'
import type { ScreenPoint } from '@/platform/capabilities'
import type { EdgePadding } from '@/platform/map/types'

/** Where an aircraft was pressed in physical pixels, or that the map shall move to it in any case. */
export type Press = ScreenPoint | { center: true; zoom?: number }

interface Surroundings {
  hasCard: boolean // the card of another flight is open
  isSplitView: boolean // cards stand beside the map, not over its lower part
  edgePaddingWidth: number
  dimensions: { width: number; height: number; scale: number }
}

/** The free space that the camera leaves when it moves to a selected aircraft; nothing when it stays. */
export function selectionPadding(press: Press | undefined, around: Surroundings): EdgePadding | undefined {
  const { hasCard, isSplitView, edgePaddingWidth: left, dimensions } = around
  const { width, height, scale } = dimensions
  const bottom = isSplitView ? 0 : CARD_HEIGHT
  const middle = { top: 0, right: 0, bottom, left }
  if (!hasCard) return middle
  if (!press) return
  if ('center' in press) return middle

  // With a card open the map moves only for an aircraft at its edge.
  const margin = 30 * scale
  if (press.x < margin) return { ...middle, right: width }
  if (press.x > width * scale - margin) return { ...middle, left: left + width }
  if (press.y < margin) return { ...middle, bottom: bottom + height }
  if (press.y > height * scale - (margin + CARD_HEIGHT * scale)) return { ...middle, top: height / 2 }
}
