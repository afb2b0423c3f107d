/*
 * Describes how the route reducer draws flights as lists of pieces. Most tests load a route for
 * flight 5, apply movements and compare the latitudes of each piece. They cover the tail behind a
 * moving aircraft, estimated positions, the line to the destination, the last trails and how long
 * a route is kept.
 */
import { destinationColor, estimatedColor, trackColor } from '@/api/markers/routeColors'
import type { RoutePoint, RouteSegment } from '@/api/markers/types'
import {
  discardRoute,
  discardRoutes,
  fetchRoute,
  lastTrailsLoaded,
  mapRoutes,
  releaseRoute,
  routeLoaded,
  splitRoute,
  updateActualRoute,
  updateDestinationRoute,
} from './mapRoutesSlice'

/**
 * The longitude is always 0, so the latitude alone identifies a point in the expected lists.
 */
const point = (latitude: number, alt = 10000): RoutePoint => ({ latitude, longitude: 0, alt })
const piece = (latitudes: number[], more: Partial<RouteSegment> = {}): RouteSegment => ({
  coords: latitudes.map(latitude => point(latitude)),
  color: trackColor,
  colors: latitudes.map(() => '#111111'),
  ...more,
})
const latitudes = (segments: RouteSegment[] = []) =>
  segments.map(({ coords }) => coords.map(({ latitude }) => latitude))

type Change = Parameters<typeof mapRoutes>[1]
/**
 * Loads the held pieces first, as movements do not create a route by themselves.
 */
const route = (held: RouteSegment[], ...changes: Change[]) =>
  [routeLoaded(held, 5), ...changes].reduce(mapRoutes, undefined as never).data[5]

test('a moving aircraft draws an extrapolated tail, which its next report replaces', () => {
  // A step is a position worked out between reports; the third argument of `true` marks a real
  // report.
  const step = (latitude: number) => updateActualRoute(5, point(latitude))
  const report = (latitude: number) => updateActualRoute(5, point(latitude), true)
  const held = [piece([1, 2])]

  // The tail begins at 2, the last held point, so that no gap appears between the pieces.
  expect(latitudes(route(held, step(3), step(4)))).toEqual([
    [1, 2],
    [2, 3, 4],
  ])
  // Report 5 removes the extrapolated 3 and 4, and report 6 is added behind it.
  const reported = route(held, step(3), step(4), report(5), report(6))
  expect(latitudes(reported)).toEqual([
    [1, 2],
    [2, 5, 6],
  ])
  expect(reported?.[1]).toMatchObject({ actual: true })
  // One colour for each of the points 2, 5 and 6.
  expect(reported?.[1]?.colors).toHaveLength(3)
  // Here the step comes between two reports: 6 is dropped when 7 arrives, but the reported 5
  // stays.
  expect(latitudes(route(held, report(5), step(6), report(7)))).toEqual([
    [1, 2],
    [2, 5, 7],
  ])
})

test('estimated positions make a piece of their own, whose tip moves with the aircraft', () => {
  const estimated = (latitude: number, isReport = true) =>
    updateActualRoute(5, point(latitude), isReport, 'ESTI')
  const step = (latitude: number) => estimated(latitude, false)
  // Reports 3 and 4 stay. Step 3.2 replaces 3.1, report 4 replaces 3.2, and 4.1 is the new tip.
  const drawn = route([piece([1, 2])], estimated(3), step(3.1), step(3.2), estimated(4), step(4.1))
  expect(latitudes(drawn)).toEqual([
    [1, 2],
    [2, 3, 4, 4.1],
  ])
  expect(drawn?.[1]).toMatchObject({ color: estimatedColor, colors: [] })
  // A split with another source opens a piece in the normal track colour.
  expect(route([piece([1])], splitRoute(5, point(2), 'ADSB'))?.[1]).toMatchObject({ color: trackColor })
})

test('the line to the destination starts at the aircraft', () => {
  const line = piece([1, 9], { dst: true, color: destinationColor })
  const move = updateDestinationRoute(5, point(3), point(9))
  // Only the first point of the destination line moves, from 1 to 3; the flown piece is untouched.
  expect(latitudes(route([line, piece([1, 2])], move))).toEqual([
    [3, 9],
    [1, 2],
  ])
  // A filed plan is no destination line, so the same movement leaves it whole.
  expect(latitudes(route([piece([0, 9], { fpla: true }), piece([1, 2])], move))).toEqual([
    [0, 9],
    [1, 2],
  ])
})

test('the last trails replace every route but that of the selected flight', () => {
  const held = { 5: [piece([1, 2])], 6: [piece([1, 2]), piece([2, 3], { fake: true })], 7: [piece([1])] }
  // An action the reducer does not know yields its initial state, into which the held routes are
  // put.
  const before = { ...mapRoutes(undefined, { type: 'start' } as never), data: held }
  const trails = { 5: [piece([8])], 6: [piece([1, 2, 4])] }
  // Flight 5 is the selected one and keeps the very same array. Flight 7 has no trail and
  // disappears. The fake piece of flight 6 is joined to the new end, so it starts at 4 instead of
  // 2.
  const { data } = mapRoutes(before, lastTrailsLoaded(trails, 5))
  expect(Object.keys(data)).toEqual(['5', '6'])
  expect(data[5]).toBe(held[5])
  expect(latitudes(data[6])).toEqual([
    [1, 2, 4],
    [4, 3],
  ])
})

test('a route stays as long as a page shows it', () => {
  // Two fetches with a third argument of `true` stand for two pages showing the same route.
  const page = [fetchRoute(5, false, true), fetchRoute(5, false, true), routeLoaded([piece([1])], 5)]
  const after = (...changes: Change[]) => [...page, ...changes].reduce(mapRoutes, undefined as never).data[5]
  // One release leaves the other page's hold, so neither trails nor discards remove the route.
  expect(after(lastTrailsLoaded({}), discardRoutes(), releaseRoute(5), discardRoute(5))).toBeDefined()
  // With both holds released, the discard takes effect.
  expect(after(releaseRoute(5), releaseRoute(5), discardRoute(5))).toBeUndefined()
})

test('a flight without a route gets none from its movement', () => {
  // Neither a report on an empty route nor a split after the discard may bring one into being.
  expect(
    route([], updateActualRoute(5, point(1), true), discardRoute(5), splitRoute(5, point(1), '')),
  ).toBeUndefined()
})
