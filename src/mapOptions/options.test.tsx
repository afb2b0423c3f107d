/*
 * Renders both option pages on a fresh store before each test, works their controls by role and
 * name, and compares the store with the text on the screen.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import '@/ui/theme/register'
import { Provider } from 'react-redux'
import { makeStore } from '@/app/store'
import { bindStore, getState } from '@/store/access'
import { setDimensions } from '@/ui/screen'
import { AircraftOptions } from './AircraftOptions'
import { MapOptions } from './MapOptions'

const press = (name: string) => act(() => fireEvent.click(screen.getByRole('switch', { name })))
const options = () => getState().mapOptions

beforeEach(() => {
  const { store } = makeStore()
  bindStore(store)
  setDimensions({ width: 390, height: 844 })
  render(
    <Provider store={store}>
      <MapOptions />
      <AircraftOptions />
    </Provider>,
  )
})

test('the slider shows how bright the map is, and the map keeps how dark', () => {
  // Home moves the slider to its minimum of 0, which is stored as 1 - 0.
  fireEvent.keyDown(screen.getByRole('slider', { name: 'Map Brightness' }), { key: 'Home' })
  expect(options().brightness).toBe(1)
  expect(screen.getByText('0%')).toBeTruthy()
})

test('a row of the labels is switched alone, and larger labels hide earlier', async () => {
  // The rows are wrapped in Later, so the test waits for one to appear before it reads or presses.
  await screen.findByRole('switch', { name: 'Show Altitude' })
  // Reads the limit from the hint as the user sees it, not from the store.
  const limit = () => Number(/over (\d+) aircraft/.exec(document.body.textContent!)![1])
  const before = { limit: limit(), rows: options().aircraftLabelOptions }
  press('Show Altitude')
  expect(options().aircraftLabelOptions).toEqual({ ...before.rows, alt: true })
  expect(limit()).toBeLessThan(before.limit)
})
