/*
 * Runs the airline field through its whole round with a mocked HTTP client: a suggestion, a search
 * answer, then clearing. Each step builds on the choice left by the one before.
 */
import '@/ui/theme/register'
import { act, fireEvent, render, screen } from '@testing-library/react'
import { httpClient } from '@/api/http/httpClient'
import { SearchAirlineInput } from './SearchAirlineInput'

const row = (alic: string, alna: string) => ({ alic, alia: '', alna })
const press = (name: RegExp) => fireEvent.click(screen.getByRole('button', { name }))

test('an airline is picked from the suggestions or the answer, and taken back', async () => {
  jest.useFakeTimers()
  // The first two rows must be filtered out, one by its code and one by its name "0".
  const data = [row('AIR', 'Private'), row('XYZ', '0'), row('TAP', 'TAP Air Portugal')]
  jest.spyOn(httpClient, 'get').mockResolvedValue({ data, status: 200, config: {} })
  const onChange = jest.fn()
  render(<SearchAirlineInput onChange={onChange} />)

  press(/airline/i)
  press(/Turkish Airlines/)
  expect(onChange).toHaveBeenLastCalledWith({ alic: 'THY', alia: 'TK', alna: 'Turkish Airlines' })

  press(/Turkish Airlines/)
  fireEvent.change(screen.getByRole('textbox'), { target: { value: 'air' } })
  // Lets the typed search start and its answer render before the checks.
  await act(() => jest.advanceTimersByTimeAsync(350))
  expect(screen.queryByText('Suggestions')).toBeNull()
  // Case matters: "TAP Air Portugal" must not match.
  expect(screen.queryByText(/AIR|XYZ/)).toBeNull()
  press(/TAP Air Portugal/)
  expect(onChange).toHaveBeenLastCalledWith(data[2])

  press(/clear/i)
  expect(onChange).toHaveBeenLastCalledWith(undefined)
  expect(screen.queryByText('TAP Air Portugal')).toBeNull()
  jest.useRealTimers()
})
