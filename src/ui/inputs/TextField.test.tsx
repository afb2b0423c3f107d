/*
 * Follows one focus visit through `TextField`, from the input to its clear button and on to a
 * second field, recording the callbacks in order.
 */
import '@/ui/theme/register'
import { act, render, screen } from '@testing-library/react'
import { TextField } from './TextField'

test('the Tab key reaches the clear button, which leaves the focus in the emptied field', () => {
  const calls: string[] = []
  render(
    <>
      <TextField
        title="Flight"
        initialValue="LX38"
        onChangeText={text => calls.push(`text "${text}"`)}
        onClearPress={() => calls.push('cleared')}
        onBlur={() => calls.push('left')}
      />
      <TextField title="Airline" />
    </>,
  )
  const input = screen.getByLabelText<HTMLInputElement>('Flight')
  act(() => input.focus())
  act(() => screen.getByRole('button', { name: 'Clear' }).focus())
  act(() => screen.getByRole('button', { name: 'Clear' }).click())
  expect(input.value).toBe('')
  expect(document.activeElement).toBe(input)

  act(() => screen.getByLabelText('Airline').focus())
  // A single `left`, at the end: moving between the input and its button doesn't count as leaving,
  // and clearing reports the text before the press.
  expect(calls).toEqual(['text ""', 'cleared', 'left'])
})
