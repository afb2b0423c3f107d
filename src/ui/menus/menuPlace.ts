import type { ViewStyle } from 'react-native'

export interface Trigger {
  x: number
  y: number
  width: number
  height: number
}

export interface Space {
  width: number
  height: number
  /** What the system keeps of the window's top while a modal does not cover it. */
  inset: number
}

type MenuPlace = Pick<ViewStyle, 'top' | 'bottom' | 'left' | 'right' | 'maxHeight'>

const MAX_HEIGHT = 300
const MAX_WIDTH = 200
const ROW_HEIGHT = 48 // with its gap
const EDGE = 8 // stays free at the window's edges

/** Where a menu of so many rows opens: on the wanted side of its trigger, or on the other when only that has room. */
export function menuSide({ y, height }: Trigger, space: Space, rows: number, wantsBelow = true) {
  const above = y - EDGE
  const below = space.height - y - height - EDGE
  const [wanted, other] = wantsBelow ? [below, above] : [above, below]
  const fits = wanted >= Math.min(MAX_HEIGHT, rows * ROW_HEIGHT) || wanted >= other
  const isBelow = fits === wantsBelow
  const place = {
    ...(isBelow ? { top: y + height - space.inset } : { bottom: space.height - y + space.inset }),
    maxHeight: Math.min(MAX_HEIGHT, isBelow ? below : above),
  }
  return { isBelow, place }
}

/** Where a small menu opens that is anchored to its button. */
export function menuPlace(trigger: Trigger, space: Space, position: string, rows: number): MenuPlace {
  const { x, y, width } = trigger
  const room = space.width - x
  const wantsLeft = position.includes('left') || room >= y
  const reachesLeft = room < MAX_WIDTH || (wantsLeft && x + width >= MAX_WIDTH)
  return {
    ...menuSide(trigger, space, rows, position.includes('bottom')).place,
    ...(reachesLeft ? { right: room - width } : { left: x }),
  }
}
