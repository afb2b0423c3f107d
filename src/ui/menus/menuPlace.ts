import type { ViewStyle } from 'react-native'

interface Trigger {
  x: number
  y: number
  width: number
  height: number
}

interface Space {
  width: number
  height: number
  /** What the system keeps of the window's top while a modal does not cover it. */
  inset: number
}

export type MenuPlace = Pick<ViewStyle, 'top' | 'bottom' | 'left' | 'right'>

/** Where a menu opens that is anchored to its trigger. */
export function menuPlace(trigger: Trigger, space: Space, position: string): MenuPlace {
  const room = space.width - trigger.x
  const reachesLeft = position.includes('left') || room >= trigger.y
  return {
    ...(position.includes('bottom')
      ? { top: trigger.y + trigger.height - space.inset }
      : { bottom: space.height - trigger.y + space.inset }),
    ...(reachesLeft ? { right: room - trigger.width } : { left: trigger.x }),
  }
}
