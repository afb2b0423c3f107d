/*
 * Tests the state behind the cards of the map: their stack, what a flight card shows, whether the
 * controls are hidden, and how a playback changes. The card cases run actions through the reducer
 * from its initial state and look at what is left; the playback cases call `changedPlayback`
 * directly. The order of the actions matters, since later ones build on what earlier ones stored.
 */
import type { FlightMarker } from '@/api/markers/types'
import { changedPlayback, makePlayback } from '@/api/playback/playback'
import type { AirportTuple } from '@/contract/airports'
import {
  discardAirportCard,
  discardFlightCard,
  fetchFlightCard,
  flightCardLoaded,
  type MapCardsState,
  manageToCardStack,
  mapCards,
  openCard,
  selectAirportCard,
  toggleUXHide,
} from './mapCardsSlice'

type Change = Parameters<typeof mapCards>[1]
/**
 * An action that the reducer does not know yields the initial state, to which the changes are then
 * applied from left to right.
 */
const after = (...changes: Change[]) =>
  changes.reduce(mapCards, mapCards(undefined, { type: 'start' } as never)) as MapCardsState

const marker = {
  id: '5',
  coords: { latitude: 50, longitude: 8 },
  info: {
    fn: 'TP5',
    fch: 1000,
    fal: 30000,
    speed: 450,
    org: 'LIS',
    dst: 'FRA',
    model: 'A320',
    source: 'ADSB',
  },
} as FlightMarker
/**
 * The position differs from the marker's own coordinates, which shows which of the two the card
 * takes: 50.1, not 50.
 */
const open = fetchFlightCard({ data: marker, position: { latitude: 50.1, longitude: 8.1 } }, true)
const airport = ['LPPT', 'LIS', 'Lisbon', 38, -9, 'l', 'pt', 'Lisbon'] as AirportTuple

// Ids go on the stack, while 'pop' and 'reset' act on it. A fourth card pushes out the oldest.
test.each([
  ['holds the last three', [1, 2, 3, 4], [2, 3, 4]],
  ['moves a card that is there to its end', [1, 'LPPT', 1], ['LPPT', 1]],
  ['loses its last entry', [1, 2, 'pop'], [1]],
  ['stays empty', ['pop'], []],
  ['is emptied', [1, 2, 'reset'], []],
])('the card stack %s', (_, cards, stack) => {
  expect(after(...cards.map(card => manageToCardStack(card))).stack).toEqual(stack)
})

test('a card shows what the marker knows until the answer, and goes on showing it when that is empty', () => {
  const card = after(open)
  expect(card.data).toMatchObject({ fnia: 'TP5', alt: 30000, aporgia: 'LIS', apdstia: 'FRA' })
  expect(card.markerState).toMatchObject({ ts: 1000, coords: { latitude: 50.1 }, so: 'ADSB' })
  expect(after(open, flightCardLoaded({})).data).toMatchObject({ fnia: 'TP5' })
})

test('an answer keeps what is known of the same flight, and progress never goes back', () => {
  const first = flightCardLoaded({ fid: 5, pr: 40, depgate: 'B12', delayed: 1200 })
  const { data, flight } = after(open, first, flightCardLoaded({ fid: 5, pr: 30, gs: 400 }))
  expect(flight!.isDelayed).toBe(false) // only a delay that lasts is told
  // The values have different sources: `alt` comes from the marker, `gs` from the second answer,
  // `depgate` from the first, and `pr` stays at 40 although 30 came later.
  expect(data).toMatchObject({ alt: 30000, gs: 400, pr: 40, depgate: 'B12' })
  expect(after(open, first, flightCardLoaded({ fid: 6 })).data.depgate).toBeUndefined()
  // Zero is a value here, not a gap: it has to replace the 30000 known from the marker.
  const atRest = { fid: 5, alt: 0, gs: 0 }
  expect(after(open, first, flightCardLoaded(atRest)).data).toMatchObject(atRest)
})

test('progress goes back with the time of a playback', () => {
  // `svd` falls from 9000 to 5000, so time itself went back and the drop from 87 to 15 is let
  // through.
  const late = flightCardLoaded({ fid: 5, pr: 87, svd: 9000 })
  expect(after(open, late, flightCardLoaded({ fid: 5, pr: 15, svd: 5000 })).data.pr).toBe(15)
})

test('a landed flight is announced only when its card closed by itself', () => {
  const landed = [open, flightCardLoaded({ fid: 5, fnia: 'TP5', arra: '10:00' })]
  expect(after(...landed, discardFlightCard(false, false)).showFlightLanding).toMatchObject({ fnia: 'TP5' })
  expect(after(...landed, discardFlightCard(true, false)).showFlightLanding).toBe(false)
})

test('the controls come back as the user left them when the last card closes', () => {
  // The airport card is still open when the flight card closes, so the controls stay hidden until
  // it closes too.
  expect(after(open, selectAirportCard(airport), discardFlightCard(true, false)).menuHide).toBe(true)
  expect(
    after(open, selectAirportCard(airport), discardFlightCard(true, false), discardAirportCard()).menuHide,
  ).toBe(false)
  // The controls were hidden before the card opened, so they stay hidden after it.
  expect(after(toggleUXHide(true, false), open, discardFlightCard(true, false)).menuHide).toBe(true)
  expect(after(openCard('filters'), selectAirportCard(airport))).toMatchObject({ card: null, menuHide: true })
  expect(
    after(toggleUXHide(true, false), open, openCard('flight'), toggleUXHide(false, false)),
  ).toMatchObject({
    card: 'flight',
    menuHide: true,
    defaultMenuHide: false,
  })
  // What ends below an open card leaves the controls to it.
  const panelClosed = [toggleUXHide(true, false), selectAirportCard(airport), toggleUXHide(false, false)]
  expect(after(...panelClosed).menuHide).toBe(true)
  expect(after(...panelClosed, discardAirportCard()).menuHide).toBe(false)
  expect(after(toggleUXHide(false, ['EXTVHF1', 'Lisbon', {}])).menuHide).toBe(true)
})

describe('playback', () => {
  const playing = { ...makePlayback(0), enabled: true, playing: true, t: 500, start: 100 }

  test.each([
    [
      'playing switches it on',
      makePlayback(0),
      { playing: true },
      { enabled: true, start: 9000, lastChanged: 9000 },
    ],
    ['switching it off stops it', playing, { enabled: false }, { playing: false, t: 7000 }],
    ['pausing keeps the time on the map', playing, { playing: false }, { t: 7000, playing: false }],
    ['a new rate goes on from the time on the map', playing, { rate: 4 }, { t: 7000, start: 9000, rate: 4 }],
    ['looping changes no time', playing, { loop: true }, { t: 500, start: 100, loop: true, lastChanged: 0 }],
    ['a seek takes the given time', playing, { playing: false, t: 3000 }, { t: 3000, start: 9000 }],
  ])('%s', (_, before, update, expected) => {
    // 7000 is the time on the map, 9000 the clock. A change without a time of its own takes 7000
    // as `t`, a seek keeps its 3000, and both count on from 9000.
    expect(changedPlayback(before, update, 7000, 9000)).toMatchObject(expected)
  })
})
