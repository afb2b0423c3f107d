import type { Ms } from '../world/types'

/** "2025-01-06" */
export const utcDay = (at: Ms) => new Date(at).toISOString().slice(0, 10)

/** "2025-01-06T12:00:00Z" */
export const utcTime = (at: Ms) => `${new Date(at).toISOString().slice(0, 19)}Z`

/** "2025-01-06 12:00:00" */
export const utcStamp = (at: Ms) => utcTime(at).slice(0, -1).replace('T', ' ')
