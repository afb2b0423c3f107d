/*
 * Checks that a failed part stays empty until its subject changes, and that `close` runs once per
 * failure.
 */
import { render } from '@testing-library/react'
import { FaultBoundary } from './FaultBoundary'

function Card({ subject }: { subject?: string }) {
  if (subject === 'broken') throw new Error('senseless')
  return subject
}

test('a part that fails is put away, and the next subject is tried anew', () => {
  jest.spyOn(console, 'error').mockImplementation()
  const close = jest.fn()
  const card = (subject?: string) => (
    <FaultBoundary subject={subject} close={close}>
      <Card subject={subject} />
    </FaultBoundary>
  )
  const { container, rerender } = render(card('broken'))
  // The second 'broken' is the same subject, so it is not tried again. Only the first render and
  // the fourth rerender fail, hence two calls of `close`.
  const shown = ['broken', 'LPPT', undefined, 'broken', 'EGLL'].map(subject => {
    rerender(card(subject))
    return container.textContent
  })
  expect(shown).toEqual(['', 'LPPT', '', '', 'EGLL'])
  expect(close).toHaveBeenCalledTimes(2)
})
