/*
 * Checks when PageLayout mounts its page anew, and that a page whose code failed to load can be
 * asked for again. Counter shows the number it got when it was mounted, so another number means
 * another mount.
 */
import '@/ui/theme/register'
import { act, fireEvent, render, screen } from '@testing-library/react'
import { useState } from 'react'
import { lazyPage } from './lazyPage'
import { PageLayout } from './PageLayout'

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // No navigator is drawn around the layout here, and the real hook needs one.
  useIsFocused: () => true,
}))

const route = { key: 'AirlinePage-1', name: 'AirlinePage' }
let mounted = 0
function Counter() {
  // The initializer runs once for each mount, so a mere redraw keeps the number.
  const [number] = useState(() => ++mounted)
  return number
}

test('a page starts anew when it gets other params, whatever these hold', () => {
  // JSON.stringify would throw on this object.
  const circular: { self?: object } = {}
  circular.self = circular
  const onChange = () => {}
  const given = [
    undefined,
    { icao: 'DAL' },
    { icao: 'DAL' },
    { icao: 'TAP', circular, onChange },
    { icao: 'TAP', circular, onChange },
    { icao: 'TAP', circular: {}, onChange },
  ]
  const page = (params?: object) => (
    <PageLayout route={{ ...route, params }}>
      <Counter />
    </PageLayout>
  )
  const { container, rerender } = render(page())
  const shown = given.map(params => {
    rerender(page(params))
    return container.textContent
  })
  // The second DAL object is new but holds the same, so 2 stays. Replacing the circular object by
  // an empty one gives 4.
  expect(shown).toEqual(['1', '2', '2', '3', '3', '4'])
})

test('a page whose code does not arrive says so, and asks again', async () => {
  jest.spyOn(console, 'error').mockImplementation()
  // Fails on the first call and delivers Counter on later ones.
  const load = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue(Counter)
  const Page = lazyPage(load)
  await act(async () => {
    render(
      <PageLayout route={route}>
        <Page />
      </PageLayout>,
    )
  })
  await act(async () => fireEvent.click(screen.getByText(/try again/i)))
  expect(document.body.textContent).toBe(String(mounted))
  expect(load).toHaveBeenCalledTimes(2)
})
