/*
 * Draws the login form with its two fields, a link for a forgotten password and the submit button.
 * `useFormState` holds the values and wraps `onSubmit`; the page passes in what happens on submit,
 * on focus of the e-mail field and on the link. A `disabled` from outside blocks everything, while
 * a running submit blocks only the buttons.
 */
import { useRef } from 'react'
import { emailField, emailInput, leadTo, passwordField } from '@/core/accountFields'
import { t } from '@/i18n/i18n'
import type { TextInput } from '@/platform/text'
import { Button } from '@/ui/buttons/Button'
import { Form } from '@/ui/inputs/Form'
import { TextField } from '@/ui/inputs/TextField'
import { useFormState } from '@/ui/inputs/useFormState'
import { Flex } from '@/ui/layout/Flex'

interface LoginFormProps {
  defaultEmail?: string
  disabled?: boolean
  onSubmit(values: { email: string; password: string }): Promise<void>
  onEmailFocus(): void
  /**
   * Gets the address as typed so far, so the user need not enter it again; it may be empty or
   * incomplete.
   */
  onForgotPassword(email: string): void
}

export function LoginForm({
  defaultEmail,
  disabled = false,
  onSubmit,
  onEmailFocus,
  onForgotPassword,
}: LoginFormProps) {
  const form = useFormState({ fields: { email: emailField(defaultEmail), password: passwordField } })
  // Lets the e-mail field lead on to this one.
  const password = useRef<TextInput>(null)
  // One handler for the form and the button, so both ways of sending go through the same form
  // state.
  const submit = form.handleSubmit(onSubmit)
  const isBlocked = disabled || form.isSubmitting
  return (
    <Form onSubmit={submit}>
      <TextField
        title={t('formEmailLabel')}
        placeholder={t('enterYourEmailAddress')}
        disabled={disabled}
        {...emailInput}
        {...form.getFieldProps('email')}
        onFocus={onEmailFocus}
        {...leadTo(password)}
      />
      <TextField
        ref={password}
        title={t('formPasswordLabel')}
        placeholder={t('enterYourPassword')}
        textType="password"
        disabled={disabled}
        {...form.getFieldProps('password')}
        returnKeyType="go"
      />
      <Flex row justify="end">
        <Button
          variant="text"
          size="sm"
          inline
          disabled={isBlocked}
          onPress={() => onForgotPassword(form.getValue('email'))}
        >
          {t('forgotPassword?')}
        </Button>
      </Flex>
      <Button size="lg" loading={form.isSubmitting} disabled={isBlocked} onPress={submit}>
        {t('SignIn')}
      </Button>
    </Form>
  )
}
