/*
 * Checks the four parsers behind links and notifications with tables of inputs and expected
 * results. The parsers are called directly, so neither the store nor navigation takes part. Web
 * addresses are built from serverSettings and follow the configured hosts.
 */
import { parseLocation } from '@/api/links/parseLocation'
import { parseTovrenUrl } from '@/api/links/parseTovrenUrl'
import { serverSettings } from '@/api/settings'
import type { AlertMessage } from '@/contract/alerts'
import { parseDeeplink } from './parseDeeplink'
import { parseTovrenNotification } from './parseTovrenNotification'

const { webApi, formerWebDomain } = serverSettings

// Codes in the path come out in upper case and those in the query as written: egll gives EGLL, but
// ?airport=lppt stays lppt. The path wins over a query field of the same name, and a value that
// cannot be decoded, such as %zz, is left out without losing the flight.
test.each<[string, object]>([
  [`${webApi}/data/flights/ab123/4567`, { flights: 'AB123', fid: 4567 }],
  [`https://www.${formerWebDomain}/flight/ab123`, { flights: 'AB123' }],
  [`${webApi}/flight/ab123/cd`, { flights: 'AB123' }],
  [`${webApi}/airports/egll?z=9`, { airport: 'EGLL', z: '9' }],
  [`${webApi}/airline/tap?airline=x`, { airline: 'TAP' }],
  [`${webApi}/?airport=lppt`, { airport: 'lppt' }],
  [`${webApi}/?location=38.7,-9.1&name=a%20b%26c`, { location: '38.7,-9.1', name: 'a b%26c' }],
  [`${webApi}/flight/ab123?z=9&flag`, { flights: 'AB123' }],
  [`${webApi}/flight/ab123?z=%zz`, { flights: 'AB123' }],
  [`${webApi}/?z=9%22,%22replay%22:%225`, {}],
  ['https://elsewhere.test/flight/ab123', {}],
])('%s', (link, target) => {
  expect(parseTovrenUrl(link)).toEqual(target)
})

test.each([
  ['plovra://replay?fid=123', { replay: '123' }],
  ['plovra://replay', { replay: undefined }],
  ['plovra://flight?fid=5&query=TP123', { page: 'flight', fid: '5', query: 'TP123' }],
  ['plovra://map?type=airport&id=LPPT', { action: 'focusMap', type: 'airport', id: 'LPPT' }],
  ['plovra://settings', {}],
  [`${webApi}/flight/ab123`, {}],
])('%s', (link, target) => {
  expect(parseDeeplink(link)).toEqual(target)
})

// toEqual ignores fields that are undefined, so { flights: 'TP123' } also matches a result with
// fid: undefined. The first row shows an empty cs giving way to fnic, and the airport row shows it
// winning over click_url.
test.each<[Partial<AlertMessage> | undefined, object]>([
  [
    { event_target: 'FLIGHT_NUMBER', cs: '', fnic: 'TAP123', fid: '987' },
    { flights: 'TAP123', fid: 987 },
  ],
  [
    { event_target: 'REGISTRATION', acr: 'CS-TNX', fid: '987' },
    { registration: 'CS-TNX', fid: 987 },
  ],
  [{ event_target: 'FLIGHT_NUMBER', fnia: 'TP123' }, { flights: 'TP123' }],
  [{ airport: 'LPPT', click_url: '/flight/x' }, { airport: 'LPPT' }],
  [{ click_url: `${webApi}/data/registration/cs-tjf?a=1` }, { registration: 'cs-tjf' }],
  [{ click_url: `${webApi}/stations/EXT-1` }, { stations: 'EXT-1' }],
  [{ click_url: webApi }, {}],
  [undefined, {}],
])('the notification %j', (payload, target) => {
  expect(parseTovrenNotification(payload)).toEqual(target)
})

// Exactly two finite numbers are accepted, and a latitude of 98.7 is refused for lying beyond 90.
test.each([
  ['38.7,-9.1', [38.7, -9.1]],
  ['38.7', undefined],
  ['38.7,', undefined],
  ['98.7,-9.1', undefined],
  ['NaN,Infinity', undefined],
  ['1,2,3', undefined],
  [undefined, undefined],
])('the location %j', (text, position) => {
  expect(parseLocation(text)).toEqual(position)
})
