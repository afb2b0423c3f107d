import { geoUnits } from '@/format/geoUnits'
import type { Units } from '@/format/unitChoice'
import { type TextKey, t } from '@/i18n/i18n'
import { EVENTS } from './alertEvents'
import type { ReceivedNotification } from './alertTypes'

type DeliveredEvent = Pick<
  ReceivedNotification,
  'event_type' | 'body' | 'minutes_to_destination' | 'distance_to_destination'
>

/** "93 km away", for a distance in nautical miles. */
export function distanceAway(miles: number | string, units: Pick<Units, 'distance'>) {
  const value = geoUnits.convertDistance({ orgValue: miles, orgUnit: 'NM', units, printUnit: false })
  return t('xDistanceAway', { value, unit: units.distance })
}

/** The text on the badge of a delivered alert. */
export function getEventLabel(received: DeliveredEvent, units: Pick<Units, 'distance'>): string {
  const { event_type: type = '', body = '' } = received
  const { minutes_to_destination: minutes, distance_to_destination: distance } = received
  const isPosition = type === 'UPDATED' || type === 'MINUTES_TO' || type === 'DISTANCE_TO'
  if (isPosition) {
    // An area has no value of its own. Where an alert has more values than its event needs, its English text tells.
    if (body.includes('region') || !(minutes || distance)) return t('enteredArea')
    return distance && !(minutes && body.includes('minutes'))
      ? distanceAway(distance, units)
      : t('xMinAway', { value: minutes })
  }
  if (type === 'LOST_COVERAGE') return t('lostCoverage')
  if (type === 'take-off') return t('takeOff')
  return t(Object.hasOwn(EVENTS, type) ? EVENTS[type as keyof typeof EVENTS].label : (type as TextKey)).trim()
}
