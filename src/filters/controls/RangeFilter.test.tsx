/*
 * Checks the labels of the range filters in different units, and how the thumbs of a slider answer
 * to keys and to new values. The controls are rendered with a small store that holds nothing but
 * the units. The bare theme import comes first so that it runs before the controls are loaded.
 */
import '@/ui/theme/register'
import { fireEvent, render, screen } from '@testing-library/react'
import type { FunctionComponent, PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { legacy_createStore as createStore } from 'redux'
import { type FilterRange, mapDefaults } from '@/api/constants/mapFilter'
import { AltitudeFilter, DistanceFilter, DurationFilter, GroundSpeedFilter } from './RangeFilters'

const { speed, altitude, distance, duration } = mapDefaults.filter
/**
 * Finds the labels by the " - " between their two figures, in the order of rendering.
 */
const shownRanges = () => screen.getAllByText(/ - /).map(label => label.textContent)

const readIn = (units: object): FunctionComponent<PropsWithChildren> => {
  const store = createStore(() => ({ settings: { units } }))
  return ({ children }) => <Provider store={store}>{children}</Provider>
}

// The expected figures are the defaults converted and rounded: 700 knots become 1296 km/h, and
// -1500 feet become -457 m. Hours stay the same in both rows.
test.each([
  ['km/h', 'm', 'NM', ['0 - 1296km/h', '-457 - 21336m', '0 - 8639NM', '0 - 14h+', '0 - 10h']],
  ['mph', 'ft', 'mi', ['0 - 806mph', '-1500 - 70000ft', '0 - 9942mi', '0 - 14h+', '0 - 10h']],
])('ranges read in %s, %s and %s', (speedUnit, altitudeUnit, distanceUnit, labels) => {
  const ignore = () => {}
  render(
    <>
      <GroundSpeedFilter values={speed} onChange={ignore} />
      <AltitudeFilter values={altitude} onChange={ignore} />
      <DistanceFilter values={distance} onChange={ignore} />
      <DurationFilter values={duration} onChange={ignore} />
      <DurationFilter values={[0, 10]} onChange={ignore} />
    </>,
    { wrapper: readIn({ speed: speedUnit, altitude: altitudeUnit, distance: distanceUnit }) },
  )
  expect(shownRanges()).toEqual(labels)
})

test('the ends move by steps, never past each other, and back when the filter is reset', () => {
  const heard: FilterRange[] = []
  const filter = (values: FilterRange) => (
    <GroundSpeedFilter values={values} onChange={next => heard.push(next)} />
  )
  // Knots are the stored unit, so the label shows the raw numbers.
  const { rerender } = render(filter(speed), { wrapper: readIn({ speed: 'kts' }) })
  const [from, to] = screen.getAllByRole('slider') as [HTMLElement, HTMLElement]
  fireEvent.keyDown(to, { key: 'PageDown' })
  fireEvent.keyDown(from, { key: 'ArrowRight' })
  fireEvent.keyDown(from, { key: 'End' })
  // PageDown takes 100 off the upper end, ArrowRight adds one step of 10 to the lower, and End
  // moves the lower only as far as the upper, at 600.
  expect(heard.map(String)).toEqual(['0,600', '10,600', '600,600'])
  // The parent has to pass the new range first. Going from the defaults straight to the defaults
  // would leave low and high unchanged, and the effect that moves the thumbs back would not run.
  rerender(filter([600, 600]))
  rerender(filter(speed))
  expect(shownRanges()).toEqual(['0 - 700kts'])
})
