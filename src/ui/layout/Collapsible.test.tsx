/*
 * Checks when `Collapsible` calls back, once with an owner that takes over each change and once
 * with one whose prop stays as it is. The body's text box tells whether the container is open, as
 * it is in the tree only then.
 */
import '@/ui/theme/register'
import { fireEvent, render, screen } from '@testing-library/react'
import { useState } from 'react'
import { Collapsible } from './Collapsible'

const onExpand = jest.fn()
const onCollapse = jest.fn()
/**
 * The counts as a pair, openings first: [2, 1] means opened twice and closed once.
 */
const calls = () => [onExpand.mock.calls.length, onCollapse.mock.calls.length]
const press = () => fireEvent.click(screen.getByRole('button'))
beforeEach(() => jest.clearAllMocks())

const parts = (
  <>
    <Collapsible.Toggle />
    <Collapsible.Body>
      <input />
    </Collapsible.Body>
  </>
)

function Owner() {
  const [expanded, setExpanded] = useState(false)
  onExpand.mockImplementation(() => setExpanded(true))
  onCollapse.mockImplementation(() => setExpanded(false))
  return (
    <Collapsible expanded={expanded} onExpand={onExpand} onCollapse={onCollapse}>
      {parts}
    </Collapsible>
  )
}

test('an owner that follows hears of every press', () => {
  render(<Owner />)
  expect(screen.queryByRole('textbox')).toBeNull()
  for (const expected of [
    [1, 0],
    [1, 1],
    [2, 1],
  ]) {
    press()
    expect(calls()).toEqual(expected)
  }
  expect(screen.queryByRole('textbox')).not.toBeNull()
})

test('an owner that stays closed hears only of the opening, and opens it without a call', () => {
  const collapsible = (expanded: boolean) => (
    <Collapsible expanded={expanded} onExpand={onExpand} onCollapse={onCollapse}>
      {parts}
    </Collapsible>
  )
  const { rerender } = render(collapsible(false))
  press()
  // This press closes the container again. That agrees with the owner's `expanded`, which is still
  // false, so nothing is reported.
  press()
  expect(calls()).toEqual([1, 0])

  // The new prop opens the container, and the state then equals the prop, so the count stays at
  // one.
  rerender(collapsible(true))
  expect(screen.queryByRole('textbox')).not.toBeNull()
  expect(calls()).toEqual([1, 0])
})
