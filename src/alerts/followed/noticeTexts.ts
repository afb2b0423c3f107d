import { type TextKey, t } from '@/i18n/i18n'

// The notices of followed flights live outside of the app and fill in the placeholders themselves.
const keys = [
  ...(['diverted', 'diverting', 'isBeingFollowed', 'seeOnMap', 'unfollow', 'watchReplay'] as const),
  ...(['routeLabel', 'unknownStatus', 'nA', 'LIVE', 'IN-FLIGHT', 'STATUS N/A', 'UNKNOWN'] as const),
  ...(['ESTIMATED', 'PLANNED', 'CANCELLED', 'PARKED', 'LANDED', 'LANDED_LATE', 'DELAYED'] as const),
  ...(['EST_DEPART_IN_time', 'EST_DEPART_time_AGO', 'EST_ARRIVAL_IN_time', 'EST_ARRIVAL_time_AGO'] as const),
  ...(['SCHEDULED_IN_time', 'SCHEDULED_time_AGO', 'PLANNED_IN_time', 'PLANNED_time_AGO'] as const),
  ...(['LANDED_time_AGO', 'DEPARTED_time_AGO', 'DELAYED_time', 'LANDING_IN_time'] as const),
  ...(['LANDING_LATE_IN_time', 'LANDING_ON_TIME', 'LANDING_LATE'] as const),
  ...(['estimatedDeparture', 'estimatedArrival', 'scheduled', 'departed'] as const),
] satisfies TextKey[]

/** The texts of the notices in the language of the app. */
export const getI18nObject = (): Record<string, string> => ({
  ...Object.fromEntries(keys.map(key => [key, t(key)])),
  landing: t('Landing'),
})

/** Which text takes over when the time that it tells has passed. */
export const pastTexts = {
  EST_DEPART_IN_time: 'EST_DEPART_time_AGO',
  EST_ARRIVAL_IN_time: 'EST_ARRIVAL_time_AGO',
  SCHEDULED_IN_time: 'SCHEDULED_time_AGO',
  PLANNED_IN_time: 'PLANNED_time_AGO',
}
