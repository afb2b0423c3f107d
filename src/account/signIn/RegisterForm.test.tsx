/*
 * Checks that the register form judges the confirmation against the current password and not by an
 * earlier verdict.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import '@/ui/theme/register'
import { RegisterForm } from './RegisterForm'

const type = (label: string, value: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value } })
/**
 * The async `act` lets the promises of the submit finish before the test looks at the result.
 */
const send = () => act(async () => fireEvent.click(screen.getByText('Sign up')))

test('a confirmation that was refused counts again once the password is corrected', async () => {
  const onSubmit = jest.fn()
  render(<RegisterForm onSubmit={onSubmit} />)
  type('Name', 'Ana')
  type('Email', 'ana@tovren.test')
  type('Password', 'flyhigj1')
  type('Confirm Password', 'flyhigh1')
  await send()
  expect(screen.getByText("Passwords don't match")).toBeTruthy()

  // Only the password changes; the confirmation, already `flyhigh1`, is not touched again.
  type('Password', 'flyhigh1')
  await send()
  expect(onSubmit).toHaveBeenCalledTimes(1)
})
