/*
 * Checks that `Rows` drops a row that throws while it is drawn, still shows its neighbour, and
 * reports the failure once.
 */
import { render } from '@testing-library/react'
import { crashReporter } from '@/platform/crashReporter'
import { Rows } from './Rows'

interface RowProps {
  airport: { name?: string }
  onPress(): void
}
/**
 * The `!` only quiets the type checker: an undefined name throws here during the draw, which is
 * the failure the test needs.
 */
const Row = ({ airport }: RowProps) => airport.name!.toUpperCase()

test('a row that cannot be drawn is left out, and tried again only when its own data change', () => {
  jest.spyOn(console, 'error').mockImplementation()
  const report = jest.spyOn(crashReporter, 'recordError').mockImplementation()
  const list = (...names: (string | undefined)[]) => (
    <Rows>
      {names.map((name, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the rows stay where they are.
        <Row key={index} airport={{ name }} onPress={() => {}} />
      ))}
    </Rows>
  )
  const { container, rerender } = render(list('a', undefined))
  // Only the third step changes the second row's name, so only there may it be drawn again.
  for (const [first, second, shown] of [
    ['b', undefined, 'B'],
    ['c', undefined, 'C'],
    ['c', 'd', 'CD'],
  ] as const) {
    rerender(list(first, second))
    expect(container.textContent).toBe(shown)
  }
  expect(report).toHaveBeenCalledTimes(1)
})
