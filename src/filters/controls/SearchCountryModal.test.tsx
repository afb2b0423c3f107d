/*
 * Plays a search for a country through CountriesOfRegistrationFilter: typing, leaving, returning
 * and choosing. Fake timers step over the typing pause and whatever the dialog waits for.
 */
import '@/ui/theme/register'
import { act, fireEvent, render, screen } from '@testing-library/react'
import { CountriesOfRegistrationFilter } from './CountriesOfRegistrationFilter'

const press = (name: RegExp) => fireEvent.click(screen.getByRole('button', { name }))
const field = () => screen.getByRole<HTMLInputElement>('textbox')

test('a search for a country outlasts its dialog until one is chosen', async () => {
  jest.useFakeTimers()
  const onChange = jest.fn()
  render(<CountriesOfRegistrationFilter values={[]} onChange={onChange} />)
  press(/^add country/i)
  fireEvent.change(field(), { target: { value: 'portu' } })
  // Lets the typing pause of useSearchCountry pass; the async form also lets the promise of the
  // country search settle.
  await act(() => jest.advanceTimersByTimeAsync(350))
  press(/back/i)
  await act(() => jest.runAllTimersAsync())

  press(/^add country/i)
  expect(field().value).toBe('portu')
  press(/portugal/i)
  expect(onChange).toHaveBeenCalledWith(['pt'])
  await act(() => jest.runAllTimersAsync())
  press(/^add country/i)
  // The choice has emptied the text and the results, so the suggestions, Germany among them, are
  // back.
  expect(field().value).toBe('')
  expect(screen.getByText('Germany')).toBeTruthy()
  jest.useRealTimers()
})
