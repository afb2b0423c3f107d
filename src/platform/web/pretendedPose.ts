import type { Pose } from '@/platform/augmented/placing'
import { listeners } from '@/platform/base/listeners'

const changes = listeners<Pose | null>()
let pose: Pose | null = null

/** Where a test says that the phone looks. */
export const pretendedPose = {
  get: () => pose,
  set(next: Pose | null) {
    pose = next
    changes.emit(next)
  },
  onChange: changes.add,
}
