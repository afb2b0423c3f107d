import type { Bookmark } from '@/contract/account'
import type { StationMapTarget } from '@/core/settingsSlice'

/** The receiver of a bookmark: older ones hold a record of it. */
export const stationOf = ({ params }: Bookmark): StationMapTarget =>
  typeof params === 'string' ? { sn: params } : { ...(params as StationMapTarget) }
