import type { AlertParameters, EventType, PositionEvent } from '@/contract/alerts'
import type { TextKey } from '@/i18n/i18n'

interface AlertEvent {
  /** Beside the switch of the alert form; events without it have no such switch. */
  formLabel?: TextKey
  /** On the badge of a delivered alert. */
  label: TextKey
  parameters: readonly (keyof AlertParameters)[]
}

/** What a rule can report, in the order in which events are listed. */
export const EVENTS = {
  TAKEOFF: { formLabel: 'takesOff', label: 'Takeoff', parameters: [] },
  DIVERTED: { formLabel: 'diverts', label: 'diverted', parameters: [] },
  LANDING: { formLabel: 'approachesDestination', label: 'approaching', parameters: [] },
  LANDED: { formLabel: 'lands', label: 'landed', parameters: [] },
  FIR_CHANGED: { formLabel: 'firChanged', label: 'firChanged', parameters: [] },
  SQUAWK_CHANGED: { label: 'squawkChange', parameters: ['squawkCodes'] },
  DEPARTURE_TIME_CHANGE: { formLabel: 'hasDepartureTimeChange', label: 'departureChanged', parameters: [] },
  ARRIVAL_TIME_CHANGE: { formLabel: 'hasArrivalTimeChange', label: 'arrivalChanged', parameters: [] },
  // Nothing in the app sets these three, but the servers may hold rules with them.
  MINUTES_TO: { label: 'xMinAway', parameters: ['minutesToDestination'] },
  DISTANCE_TO: { label: 'xDistanceAway', parameters: ['distanceToDestination'] },
  ENTERS_BBOX: { label: 'enteredArea', parameters: ['latitude1', 'longitude1', 'latitude2', 'longitude2'] },
} as const satisfies Record<Exclude<EventType, 'UPDATED'> | PositionEvent, AlertEvent>

export type AlertEventKey = keyof typeof EVENTS
