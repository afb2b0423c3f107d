/*
 * Checks the wording of a rule's filters and events. The settings go through the real parser
 * first, so the texts are made from filters as the app holds them: records where they are known
 * and bare codes elsewhere.
 */
import { parseNotificationConfig } from '@/alerts/alertRule'
import type { AlertFilters, NotificationToken } from '@/contract/alerts'
import { describeFilters, eventTexts } from './ruleText'

/**
 * Only the fields that the texts depend on; the cast stands in for the other units.
 */
const iata = { designator: 'iata', distance: 'km' } as never
const icao = { designator: 'icao', distance: 'NM' } as never
const rule = (settings: NotificationToken['notificationSettings'], notificationData = {}) =>
  parseNotificationConfig({ tokenId: 'r-1', notificationSettings: settings, notificationData })

/**
 * The name loses " Airport" in the text, which leaves "LHR (Heathrow)".
 */
const heathrow = { icao: 'EGLL', iata: 'LHR', name: 'Heathrow Airport' }
/**
 * It carries an airline with a name as well, which must not end up in the text of the
 * registration.
 */
const aircraft = { acr: 'CS-TNX', alic: 'TAP', alna: 'TAP Air Portugal' }

// Columns: title, units, codes, records, expected text.
test.each<[string, typeof iata, AlertFilters, object, string]>([
  [
    'an airport by the preferred code',
    iata,
    { airport: 'EGLL' },
    { airport: heathrow },
    'Airport LHR (Heathrow)',
  ],
  [
    'an airline without a name, and a class',
    icao,
    { airline: 'BAW', aircraftClass: 'GENERAL_AVIATION' },
    { airline: { alic: 'BAW', alia: 'BA' } },
    'Airline BAW, Aircraft Class GENERAL AVIATION',
  ],
  [
    'an aircraft, not its airline',
    iata,
    { registration: 'CS-TNX' },
    { registration: aircraft },
    'Registration CS-TNX',
  ],
  [
    'codes without records',
    iata,
    { airline: 'BAW', originAirport: 'EGLL' },
    {},
    'Airline BAW, Origin Airport EGLL',
  ],
])('a rule names %s', (_, units, codes, records, text) => {
  expect(describeFilters(rule(codes, records).filters, units)).toBe(text)
})

test('a rule names its events, with the limits of a position', () => {
  // 50 nautical miles are 92.6 km, shown as 93. A single corner is enough for the area to count.
  const limits = { minutesToDestination: 30, distanceToDestination: 50, latitude1: 39 }
  const texts = eventTexts(rule({ eventTypes: ['LANDED', 'UPDATED'], ...limits }), iata)
  expect(texts).toEqual(['Landed', '30 min away', '93 km away', 'Entered Area'])
  expect(eventTexts(rule({ eventTypes: [] }), iata)).toEqual(['All events'])
})
