/*
 * Checks how a rule is parsed from the server's form and turned back into what is saved, and how a
 * delivered alert is labelled. The first two tables send their settings through `rule` and then
 * pass the result to `toNotificationModel`, so they cover both directions at once. The last table
 * calls `getEventLabel` alone.
 */
import type { AlertFilters, AlertMessage, NotificationToken } from '@/contract/alerts'
import { parseNotificationConfig, toNotificationModel } from './alertRule'
import { getEventLabel } from './eventLabel'

/**
 * `alsoSendEmail` is the number 1 and `singleUse` is left out, so the parser has to make true and
 * false of them.
 */
const rule = (
  notificationSettings: NotificationToken['notificationSettings'],
  notificationData?: NotificationToken['notificationData'],
) => parseNotificationConfig({ tokenId: 'r-1', notificationSettings, notificationData, alsoSendEmail: 1 })

const baw = { alic: 'BAW', alna: 'British Airways' }

// Columns: title, codes, records, expected filters. A record counts only under its own key, so the
// airline's record does nothing for EGLL, and the flight number and class stay texts even where a
// record came along.
test.each<[string, AlertFilters, NotificationToken['notificationData'], object]>([
  ['a record where there is one', { airline: 'BAW' }, { airline: baw }, { airline: baw }],
  ['a code without its record', { originAirport: 'EGLL' }, { airline: baw }, { originAirport: 'EGLL' }],
  [
    'texts for what has no picker',
    { flightNumber: 'TP1', aircraftClass: 'CARGO' },
    { flightNumber: { fnia: 'TP1' }, aircraftClass: { name: 'Cargo' } },
    { flightNumber: 'TP1', aircraftClass: 'CARGO' },
  ],
])('the filters hold %s and are saved by their codes', (_, codes, records, filters) => {
  const config = rule(codes, records)
  expect(config.filters).toEqual(filters)
  expect(toNotificationModel(config)).toMatchObject(codes)
})

// One value other than zero is enough: latitude 39 with longitude 0 still means an area. A
// distance of 0 enables nothing, and "UPDATED" is then gone from the saved rule.
test.each([
  ['minutes', { minutesToDestination: 30 }, ['MINUTES_TO']],
  ['an area with a missing corner', { latitude1: 39, longitude1: 0 }, ['ENTERS_BBOX']],
  [
    'minutes and distance',
    { minutesToDestination: 9, distanceToDestination: 50 },
    ['MINUTES_TO', 'DISTANCE_TO'],
  ],
  ['no value', { distanceToDestination: 0 }, []],
])('an update with %s is told by its values, which are saved with it', (_, values, expected) => {
  const config = rule({ eventTypes: ['LANDED', 'UPDATED'], ...values })
  const enabled = Object.entries(config.events).flatMap(([key, event]) => (event.enabled ? [key] : []))
  expect(enabled).toEqual(['LANDED', ...expected])
  // Without a position event `expected.length` is 0, and spreading 0 adds no fields to the
  // expectation.
  expect(toNotificationModel(config)).toMatchObject({
    id: 'r-1',
    eventTypes: expected.length ? ['LANDED', 'UPDATED'] : ['LANDED'],
    sendEmail: true,
    singleUse: false,
    ...(expected.length && values),
  })
})

// Values arrive as strings. "region" in the body wins even where "minutes" is there too. With both
// values present, a body without "minutes" means the distance, and an unknown type is shown as it
// came.
test.each<[Partial<AlertMessage>, string]>([
  [{ event_type: 'TAKEOFF' }, 'Take-off'],
  [{ event_type: 'take-off' }, 'Take-Off'],
  [{ event_type: 'UPDATED', body: 'Entered the region in 5 minutes' }, 'Entered Area'],
  [{ event_type: 'UPDATED', body: '30 minutes to go', minutes_to_destination: '30' }, '30 min away'],
  [{ event_type: 'DISTANCE_TO', body: '', distance_to_destination: '50' }, '50 NM away'],
  [
    {
      event_type: 'UPDATED',
      body: '50 NM to go',
      minutes_to_destination: '9',
      distance_to_destination: '50',
    },
    '50 NM away',
  ],
  [{ event_type: 'SOMETHING_NEW' as never }, 'SOMETHING_NEW'],
])('%j is labelled "%s"', (received, label) => {
  expect(getEventLabel(received, { distance: 'NM' })).toBe(label)
})
