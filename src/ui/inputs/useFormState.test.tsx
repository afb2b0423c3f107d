/*
 * Drives `useFormState` through a form of two password fields, one of whose rules looks at the
 * other field. Typing and leaving a field go through DOM events, while `submit` holds the handler
 * of the latest render so that a test can also send the form directly. The tests read the errors
 * from the elements with the role "alert".
 */
import '@/ui/theme/register'
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Form } from './Form'
import { TextField } from './TextField'
import { useFormState } from './useFormState'

const required = (value: string) => (value ? undefined : 'Required')
const onSubmit = jest.fn()
let submit: () => Promise<void>

function Passwords() {
  const form = useFormState({
    fields: {
      password: { defaultValue: '', validate: required },
      repeated: {
        defaultValue: '',
        // An empty text stops at 'Required', since `??` goes on to the comparison only when the
        // first rule finds nothing.
        validate: (value, { password }) => required(value) ?? (value === password ? undefined : 'Different'),
      },
    },
  })
  // Each render stores a new handler, because it closes over the values and errors of that render.
  submit = form.handleSubmit(onSubmit)
  return (
    <Form onSubmit={submit}>
      <TextField title="Password" {...form.getFieldProps('password')} />
      <TextField title="Repeated" {...form.getFieldProps('repeated')} />
    </Form>
  )
}

const field = (title: string) => screen.getByLabelText<HTMLInputElement>(title)
const type = (title: string, value: string) => fireEvent.change(field(title), { target: { value } })
const errors = () => screen.queryAllByRole('alert').map(({ textContent }) => textContent)

beforeEach(() => {
  onSubmit.mockReset()
  render(<Passwords />)
})

test('an error shows once its field was left and then follows the text', () => {
  expect(errors()).toEqual([])
  fireEvent.focus(field('Password'))
  fireEvent.blur(field('Password'))
  expect(errors()).toEqual(['Required'])
  type('Password', 'a')
  expect(errors()).toEqual([])
})

test('a rule sees the other fields and runs only for its own', () => {
  type('Password', 'a')
  type('Repeated', 'b')
  fireEvent.blur(field('Repeated'))
  expect(errors()).toEqual(['Different'])
  type('Repeated', 'a')
  // Only the rule of the changed field runs again, so 'Repeated' keeps its good result although
  // 'a' now differs from 'c'.
  type('Password', 'c')
  expect(errors()).toEqual([])
})

test('the Enter key submits; with errors that shows them all and sends nothing', async () => {
  await act(async () => {
    fireEvent.keyDown(field('Password'), { key: 'Enter' })
  })
  // Neither field was left before: the submit itself marks both as touched.
  expect(errors()).toEqual(['Required', 'Required'])
  screen.getByRole('textbox', { name: 'Password', description: 'Required' })
  expect(onSubmit).not.toHaveBeenCalled()
})

test('two presses in a row send a form once, and after a failure it can be sent again', async () => {
  type('Password', 'a')
  type('Repeated', 'a')
  let fail = (_: Error) => {}
  onSubmit.mockReturnValueOnce(
    new Promise((_, reject) => {
      fail = reject
    }),
  )

  // Both calls use the handler of the same render, where `isSubmitting` is still false, so only
  // the ref in the hook can stop the second. The promises come back in an array because `act`
  // would otherwise wait for a send that fails only further down.
  const answers = await act(async () => [submit(), submit()])
  expect(onSubmit.mock.calls).toEqual([[{ password: 'a', repeated: 'a' }]])
  expect(field('Password').readOnly).toBe(true)

  await act(async () => {
    fail(new Error('No connection'))
    await expect(answers[0]).rejects.toThrow('No connection')
  })
  expect(field('Password').readOnly).toBe(false)
  // The failing promise was set for one call only, so this send gets undefined from the mock and
  // succeeds.
  await act(() => submit())
  expect(onSubmit).toHaveBeenCalledTimes(2)
})
