import '@/ui/theme/register'
import { fireEvent, render, screen } from '@testing-library/react'
import { type FilterRange, mapDefaults } from '@/api/constants/mapFilter'
import { AltitudeFilter, DistanceFilter, DurationFilter, GroundSpeedFilter } from './RangeFilters'

const { speed, altitude, distance, duration } = mapDefaults.filter
const ignore = () => {}
const shownRanges = () => screen.getAllByText(/ - /).map(label => label.textContent)

test('ranges read in the units of the user', () => {
  render(
    <>
      <GroundSpeedFilter unit="km/h" values={speed} onChange={ignore} />
      <GroundSpeedFilter unit="mph" values={speed} onChange={ignore} />
      <AltitudeFilter unit="m" values={altitude} onChange={ignore} />
      <DistanceFilter unit="NM" values={distance} onChange={ignore} />
      <DistanceFilter unit="mi" values={distance} onChange={ignore} />
      <DurationFilter values={duration} onChange={ignore} />
      <DurationFilter values={[0, 10]} onChange={ignore} />
    </>,
  )
  expect(shownRanges()).toEqual([
    '0 - 1296km/h',
    '0 - 806mph',
    '-457 - 21336m',
    '0 - 8639NM',
    '0 - 9942mi',
    '0 - 14h+',
    '0 - 10h',
  ])
})

test('the ends move by steps, never past each other, and back when the filter is reset', () => {
  const heard: FilterRange[] = []
  const filter = (values: FilterRange) => (
    <GroundSpeedFilter unit="kts" values={values} onChange={next => heard.push(next)} />
  )
  const { rerender } = render(filter(speed))
  const [from, to] = screen.getAllByRole('slider') as [HTMLElement, HTMLElement]
  fireEvent.keyDown(to, { key: 'PageDown' })
  fireEvent.keyDown(from, { key: 'ArrowRight' })
  fireEvent.keyDown(from, { key: 'End' })
  expect(heard.map(String)).toEqual(['0,600', '10,600', '600,600'])
  rerender(filter([600, 600]))
  rerender(filter(speed))
  expect(shownRanges()).toEqual(['0 - 700kts'])
})
