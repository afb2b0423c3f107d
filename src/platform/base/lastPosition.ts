import type { PositionFix } from '@/platform/capabilities'
import { listeners } from './listeners'

const changes = listeners<PositionFix>()
let last: PositionFix | null = null

/** Where the device was when the app last asked. */
export const lastPosition = {
  get: () => last,
  onChange: changes.add,
  set(fix: PositionFix) {
    last = fix
    changes.emit(fix)
  },
}
