/*
 * Runs lists of actions through the marker reducer and checks the resulting state. One test covers
 * readings carried over between answers, the other the count of failures.
 */
import type { FlightMarker } from '@/api/markers/types'
import { type MapMarkersState, mapMarkers, markersFailed, markersLoaded } from './mapMarkersSlice'

type Change = Parameters<typeof mapMarkers>[1]
/**
 * Starting from undefined makes the reducer take its own initial state.
 */
const after = (...changes: Change[]) => changes.reduce(mapMarkers, undefined as never) as MapMarkersState
const marker = (id: string, fal: number | '', speed?: number) =>
  ({ id, info: { fal, speed } }) as FlightMarker

test('an aircraft keeps its last altitude and speed while labels can show', () => {
  // The second answer lacks both readings of aircraft 1 and brings a new aircraft 2.
  const answers = (labels: number) => [
    markersLoaded([[marker('1', 30000, 450)]], labels),
    markersLoaded([[marker('1', ''), marker('2', '', 90)]], labels),
  ]
  expect(after(...answers(5)).data.map(({ info }) => info)).toEqual([
    { fal: 30000, speed: 450 },
    { fal: '', speed: 90 },
  ])
  // Two aircraft exceed one label, so the answer is stored untouched.
  expect(after(...answers(1)).data[0]?.info).toEqual({ fal: '', speed: undefined })
})

test('the third failure in a row empties the map, the next answer forgets them', () => {
  const loaded = markersLoaded([[marker('1', 1, 1)]], 5)
  const fail = markersFailed()
  expect(after(loaded, fail, fail).data).toHaveLength(1)
  expect(after(loaded, fail, fail, fail)).toMatchObject({ data: [], errorCount: 3 })
  // Five failures still count as 4.
  expect(after(loaded, fail, fail, fail, fail, fail).errorCount).toBe(4)
  expect(after(fail, fail, loaded)).toMatchObject({ error: false, errorCount: 0 })
})
