import { render, screen } from '@testing-library/react'
import type { PolylineProps } from '@/platform/map/types'
import { BorrowedLine, LinePool, LinePoolContext, PooledLines } from './linePool'

const places = [
  { latitude: 0, longitude: 0 },
  { latitude: 1, longitude: 1 },
]
/**
 * A new key for each line makes every render unmount the old lines and mount others, as when
 * trails come and go.
 */
let made = 0

function NativeLine({ coordinates, strokeColor, strokeColors }: PolylineProps) {
  // A line that waits in the pool has no coordinates, and so shows nothing.
  return coordinates.length > 0 && <p>{strokeColors?.join() ?? strokeColor}</p>
}

test('lines that come and go need no more native ones than show at once', () => {
  const pool = new LinePool()
  const drawn = (lines: Partial<PolylineProps>[]) => (
    <LinePoolContext value={pool}>
      {lines.map(line => (
        <BorrowedLine key={++made} coordinates={places} {...line} />
      ))}
      <PooledLines pool={pool} draw={NativeLine} />
    </LinePoolContext>
  )
  const { rerender } = render(drawn([{ strokeColor: 'red' }, { strokeColor: 'blue' }]))
  const shown = () => screen.queryAllByText(/./).map(({ textContent }) => textContent)
  expect(shown()).toEqual(['red', 'blue'])

  rerender(drawn([{ strokeColor: 'green' }]))
  expect(shown()).toEqual(['green'])
  // Both lines were given back before green borrowed one, so the other still waits.
  expect(pool.lines.get()).toHaveLength(2)

  // One that has lost its colours would end the app.
  rerender(drawn([{ strokeColors: ['pink', 'gold'] }]))
  expect(shown()).toEqual(['pink,gold'])
  expect(pool.lines.get()).toHaveLength(3)
})
