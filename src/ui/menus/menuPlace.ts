import type { ViewStyle } from 'react-native'
import type { ScreenPoint, Size } from '@/platform/capabilities'

export type Trigger = ScreenPoint & Size

type MenuPlace = Pick<ViewStyle, 'top' | 'left' | 'right' | 'maxHeight' | 'transform'>

const MAX_HEIGHT = 300
const MAX_WIDTH = 200
const ROW_HEIGHT = 48 // with its gap
const EDGE = 8 // stays free at the window's edges
const GAP = 1 // between a small menu and its button

/** Where a menu of so many rows opens: on the wanted side of its trigger, or on the other when only that has room. */
export function menuSide(
  { y, height }: Pick<Trigger, 'y' | 'height'>,
  space: Size,
  rows: number,
  wantsBelow = true,
) {
  const above = y - EDGE
  const below = space.height - y - height - EDGE
  const [wanted, other] = wantsBelow ? [below, above] : [above, below]
  const fits = wanted >= Math.min(MAX_HEIGHT, rows * ROW_HEIGHT) || wanted >= other
  const isBelow = fits === wantsBelow
  const place: MenuPlace = {
    // Not from the lower edge: Android may leave its bars out of the window's height.
    ...(isBelow ? { top: y + height } : { top: y, transform: [{ translateY: '-100%' }] }),
    maxHeight: Math.min(MAX_HEIGHT, isBelow ? below : above),
  }
  return { isBelow, place }
}

/** Where a small menu opens that is anchored to its button. */
export function menuPlace(trigger: Trigger, space: Size, position: string, rows: number): MenuPlace {
  const { x, y, width, height } = trigger
  const room = space.width - x
  const wantsLeft = position.includes('left') || room >= y
  const reachesLeft = room < MAX_WIDTH || (wantsLeft && x + width >= MAX_WIDTH)
  const button = { y: y - GAP, height: height + 2 * GAP }
  return {
    ...menuSide(button, space, rows, position.includes('bottom')).place,
    ...(reachesLeft ? { right: room - width } : { left: x }),
  }
}
