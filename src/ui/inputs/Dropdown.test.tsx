/*
 * Runs the dropdown in a DOM and records its callbacks in one list, so that their order can be
 * checked along with their arguments.
 */
import '@/ui/theme/register'
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Dropdown } from './Dropdown'

/**
 * The extra `weight` shows that `onAction` receives the whole entry, not just its `action` and
 * `label`.
 */
const actions = [
  { action: '', label: 'Any class' },
  { action: 'light', label: 'Light aircraft', weight: 2 },
]
const calls: unknown[] = []
const listeners = {
  onAction: (chosen: object) => calls.push(chosen),
  onOpen: () => calls.push('open'),
  onClose: () => calls.push('close'),
}
// A browser measures a view in a later task.
const press = (element: HTMLElement) =>
  act(async () => {
    // The wait lies inside `act`, so updates that follow the measuring are applied before the test
    // goes on.
    fireEvent.click(element)
    await new Promise(resolve => setTimeout(resolve, 10))
  })
/**
 * Looked up anew at each call, by a name that starts with the title.
 */
const field = () => screen.getByRole('button', { name: /^Class/ })

// Empties the list in place, as the listeners keep pushing to the same array.
beforeEach(() => calls.splice(0))

test('a choice is shown and reported whole before the menu closes', async () => {
  render(<Dropdown title="Class" placeholder="Choose" actions={actions} {...listeners} />)
  expect(field().textContent).toBe('Choose')
  await press(field())
  await press(screen.getByRole('menuitem', { name: 'Light aircraft' }))
  expect(field().textContent).toBe('Light aircraft')
  expect(calls).toEqual(['open', actions[1], 'close'])
})

test('a press beside the menu closes it without a choice', async () => {
  render(<Dropdown title="Class" value="light" actions={actions} {...listeners} />)
  await press(field())
  // The element just before the menu is the area that catches presses beside it.
  fireEvent.click(screen.getByRole('menu').previousElementSibling!)
  expect(calls).toEqual(['open', 'close'])
  expect(field().textContent).toBe('Light aircraft')
})

test('the menu is open from the press on, so that back closes nothing else', () => {
  render(<Dropdown title="Class" actions={actions} />)
  // Clicks without the wait of `press`: the menu must be there before any measuring is done.
  fireEvent.click(field())
  expect(screen.getByRole('menu')).toBeTruthy()
})

test('a disabled field does not open', async () => {
  render(<Dropdown title="Class" actions={actions} {...listeners} disabled />)
  await press(field())
  expect(calls).toEqual([])
})
