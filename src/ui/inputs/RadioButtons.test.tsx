/*
 * Checks keyboard use of `RadioButtons` through `Units`, a small owner that keeps the chosen unit
 * in state so that key presses really change the choice.
 */
import '@/ui/theme/register'
import { fireEvent, render, screen } from '@testing-library/react'
import { useState } from 'react'
import { RadioButtons } from './RadioButtons'

function Units({ first }: { first?: string }) {
  const [unit, setUnit] = useState(first)
  return (
    <RadioButtons accessibilityLabel="Distance" value={unit} onChange={setUnit}>
      {['km', 'mi', 'NM'].map(name => (
        <RadioButtons.Option key={name} value={name}>
          {name}
        </RadioButtons.Option>
      ))}
    </RadioButtons>
  )
}

const stops = () => screen.getAllByRole('radio').filter(({ tabIndex }) => tabIndex === 0)

// Starting at mi, the four keys step down to NM, wrap to km, wrap back to NM and step up to mi.
test('the Tab key stops once at a group, whose arrow keys choose all around', () => {
  render(<Units first="mi" />)
  for (const [key, chosen] of [
    ['ArrowDown', 'NM'],
    ['ArrowDown', 'km'],
    ['ArrowUp', 'NM'],
    ['ArrowLeft', 'mi'],
  ]) {
    fireEvent.keyDown(stops()[0]!, { key })
    expect(screen.getByRole('radio', { checked: true }).textContent).toBe(chosen)
    // The one stop left must also be the focused radio, so the focus has to move along with the
    // choice.
    expect(stops()).toEqual([document.activeElement])
  }
})

test('a group without a choice can be reached', () => {
  render(<Units />)
  expect(stops()).toHaveLength(3)
})
