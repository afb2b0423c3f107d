import type { StationMapTarget } from '@/core/settingsSlice'
import type { Bookmark } from '@/core/userSlice'

/** The receiver of a bookmark: older ones hold a record of it. */
export const stationOf = ({ params }: Bookmark): StationMapTarget =>
  typeof params === 'string' ? { sn: params } : { ...(params as StationMapTarget) }
