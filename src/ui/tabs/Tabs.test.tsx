/*
 * Renders two tabs and follows the chosen one through a press and an arrow key.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import '@/ui/theme/register'
import { B2 } from '@/ui/text/Type'
import { Tabs } from './Tabs'

/**
 * Throws unless exactly one tab is selected, so each use checks that too.
 */
const chosen = () => screen.getByRole('tab', { selected: true })

test('presses and arrow keys change the tab, which alone is in the reach of Tab', () => {
  render(
    <Tabs initialTab="arrivals">
      <Tabs.Tab name="departures" label="Departures" />
      <Tabs.Tab name="arrivals" label="Arrivals">
        <B2>LX38</B2>
      </Tabs.Tab>
    </Tabs>,
  )
  expect(screen.getByRole('tabpanel', { name: 'Arrivals' }).textContent).toBe('LX38')
  fireEvent.click(screen.getByRole('tab', { name: 'Departures' }))
  expect(chosen().getAttribute('aria-label')).toBe('Departures')

  // From index 0 the target is -1, and `routes.at(-1)` is the last tab: the arrow wraps round to
  // Arrivals.
  fireEvent.keyDown(chosen(), { key: 'ArrowLeft' })
  expect(chosen().getAttribute('aria-label')).toBe('Arrivals')
  expect(document.activeElement).toBe(chosen())
  expect(screen.getAllByRole('tab').map(tab => tab.tabIndex)).toEqual([-1, 0])
})
