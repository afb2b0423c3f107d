/*
 * Checks which corner beside its aircraft a label gets and how many labels a window allows. The
 * placement tests call updateLabel for one aircraft after another on a single placer. Each
 * aircraft placed leaves rectangles that later calls must avoid, so the order of the calls decides
 * the results.
 */
import type { FlightMarker } from '@/api/markers/types'
import { getApproximateLabelDimensions, getMaxVisibleLabels } from '@/map/labelSize'
import { defaultOptions } from '@/map/mapOptionsSlice'
import { setDimensions } from '@/ui/screen'
import { getLabelPlacements, LabelPlacer } from './labelPlacement'

const marker = (id: string, angle = 0) =>
  ({ id, info: { angle, fn: 'TP1354', air: 'TAP', acr: 'CS-TUA' } }) as FlightMarker
const size = { width: 70, height: 25 }

function placerFor(...markers: FlightMarker[]) {
  // Its own map keeps the rectangles of one test out of the next; without an argument all placers
  // share overlapRectangles.
  const placer = new LabelPlacer(new Map())
  // Without options updateLabel returns undefined before it places anything.
  placer.options = defaultOptions
  placer.mapSize = { width: 400, height: 800 }
  placer.setMarkers(markers)
  return placer
}

// The headings are the upper ends of the four ranges, which still belong to them: 90 gives the
// first order, and 91 would give the second.
test.each([
  [90, 'bottom left'],
  [180, 'top left'],
  [270, 'top right'],
  [360, 'bottom right'],
])('an aircraft heading %s has its label first at the %s', (heading, corner) => {
  expect(getLabelPlacements(heading)[0]!.join(' ')).toBe(corner)
})

test('labels keep clear of each other, of other aircraft and of the edge', () => {
  const placer = placerFor(marker('1'), marker('2'), marker('3'), marker('4'))
  expect(placer.updateLabel('1', { x: 200, y: 200 }, 10, size)).toEqual(['bottom', 'left'])
  // Its first corner is taken by the label of the first aircraft.
  expect(placer.updateLabel('2', { x: 200, y: 230 }, 10, size)).toEqual(['bottom', 'left'])
  // Bottom left would span x 125 to 195 and y 215 to 240, across the first label at 120 to 190 and
  // 210 to 235.
  expect(placer.updateLabel('3', { x: 205, y: 205 }, 10, size)).toEqual(['bottom', 'right'])
  // Bottom left would start at x = 50 - 70 - 10 = -30, outside the map.
  expect(placer.updateLabel('4', { x: 50, y: 400 }, 10, size)).toEqual(['bottom', 'right'])
  expect(placer.updateLabel('gone', { x: 50, y: 400 }, 10, size)).toBeUndefined()
})

test('the selected aircraft has its label in any case, and one that left makes room', () => {
  const placer = placerFor(marker('1'), marker('2'))
  // At 200 wide no corner fits into the map, so only the aircraft's own square, 170 to 230 both
  // ways, is in the way.
  placer.updateLabel('1', { x: 200, y: 200 }, 30, { width: 200, height: 200 })
  const crowded = () => placer.updateLabel('2', { x: 190, y: 200 }, 0, size)
  expect(crowded()).toBeUndefined()
  placer.selectedId = 2
  expect(crowded()).toEqual(['bottom', 'left'])
  placer.selectedId = null
  placer.setMarkers([marker('2')])
  expect(crowded()).toEqual(['bottom', 'left'])
})

test('the number of labels follows the window and the size of a label', () => {
  setDimensions({ width: 400, height: 800, scale: 2 })
  expect(getApproximateLabelDimensions(defaultOptions)).toEqual({ width: 65, height: 20 })
  expect(getMaxVisibleLabels(defaultOptions)).toBe(120)
  const nothing = Object.fromEntries(
    Object.keys(defaultOptions.aircraftLabelOptions).map(key => [key, false]),
  )
  const options = { ...defaultOptions, showVerticalIndicator: false, aircraftLabelOptions: nothing as any }
  expect(getMaxVisibleLabels(options)).toBe(250)
})
