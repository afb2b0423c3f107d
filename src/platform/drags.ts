/*
 * Distances in points: a sideways drag starts after 3 and a vertical one after 10, and each gives
 * up at 10 across its direction.
 */
import type { Drags } from './capabilities'

export const drags: Drags = {
  vertical: { activeOffsetY: [-10, 10], failOffsetX: [-10, 10] },
  sideways: { activeOffsetX: [-3, 3], failOffsetY: [-10, 10] },
}
