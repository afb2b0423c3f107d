/*
 * Checks both hooks against fixed settings, with the store's selector replaced by one that reads
 * `mockUnits`.
 */
import { renderHook } from '@testing-library/react'
import { useFlightNumber, useUnits } from './useUnits'

const mockUnits = { altitude: 'm', distance: 'km', speed: 'mph', latlng: 'decimals', designator: 'icao' }
jest.mock('@/store/hooks', () => ({
  useSelector: (select: (state: unknown) => unknown) => select({ settings: { units: mockUnits } }),
}))

test('the hooks follow the settings', () => {
  const { result } = renderHook(() => useUnits())
  expect(result.current.latitude(45.7581)).toBe('45.758')
  expect(result.current.units).toEqual({ ...mockUnits, verticalSpeed: 'm/s' })

  // By the 'icao' designator the callsign comes first, and the IATA number second.
  const flight = { isBlocked: false, flightNumber: { iata: 'TP1' }, callsign: 'TAP1', aircraft: {} }
  const { getFlightNumber, ...numbers } = renderHook(() => useFlightNumber(flight)).result.current
  expect(numbers).toEqual({ flightNumber: 'TAP1', primary: 'TAP1', secondary: 'TP1' })
  // Without callsign and numbers the registration is shown, and without that the `modeS` code. A
  // blocked flight shows neither, whatever else is known of it.
  const unnumbered = { isBlocked: false, flightNumber: {}, modeS: '4951C4' }
  expect(getFlightNumber({ ...unnumbered, aircraft: { registration: 'CS-TNX' } })).toBe('CS-TNX')
  expect(getFlightNumber({ ...unnumbered, aircraft: {} })).toBe('4951C4')
  expect(getFlightNumber({ ...flight, isBlocked: true })).toBe('BLOCKED')
})
