/*
 * Draws the sign-up form and hands its values to the caller's onSubmit. One form state, built from
 * the table of field rules, gives each text field its value and handlers. The refs chain the
 * fields through leadTo: name to email, email to password, password to confirmation. The form
 * itself and the button end in the same submit.
 */
import { useRef } from 'react'
import {
  confirmationField,
  emailField,
  emailInput,
  leadTo,
  nameField,
  passwordField,
} from '@/core/accountFields'
import { t } from '@/i18n/i18n'
import type { TextInput } from '@/platform/text'
import { Button } from '@/ui/buttons/Button'
import { Form } from '@/ui/inputs/Form'
import { TextField } from '@/ui/inputs/TextField'
import { useFormState } from '@/ui/inputs/useFormState'

export interface RegisterFormValues {
  name: string
  email: string
  password: string
  /**
   * Compared within the form; register in useAuth sends it as password_confirmation.
   */
  confirmPassword: string
}

/**
 * The keys must match RegisterFormValues, because getFieldProps asks for a field by its key. The
 * table stands outside the component, so each render passes the same object.
 */
const fields = {
  name: nameField,
  email: emailField(),
  password: passwordField,
  confirmPassword: confirmationField,
}

interface RegisterFormProps {
  disabled?: boolean
  onSubmit(values: RegisterFormValues): Promise<void>
}

export function RegisterForm({ disabled = false, onSubmit }: RegisterFormProps) {
  const form = useFormState({ fields })
  const email = useRef<TextInput>(null)
  const password = useRef<TextInput>(null)
  const confirmation = useRef<TextInput>(null)
  const submit = form.handleSubmit(onSubmit)

  // The confirmation is right or wrong by what the password is now.
  const passwordProps = form.getFieldProps('password')
  const confirmationProps = form.getFieldProps('confirmPassword')
  // Set after the spread of passwordProps, so it replaces the plain handler found there. Placed
  // before the spread, it would be overridden and the confirmation would not hear of password
  // changes.
  function changePassword(text: string) {
    passwordProps.onChangeText(text)
    // The confirmation gets its own unchanged text again, after the password has been passed on,
    // so that its change handler runs although the user typed nothing there.
    confirmationProps.onChangeText(confirmationProps.value)
  }

  return (
    <Form onSubmit={submit}>
      <TextField
        title={t('contactFormName')}
        placeholder={t('enterYourFirstAndLastName')}
        autoComplete="name"
        autoCapitalize="words"
        disabled={disabled}
        {...form.getFieldProps('name')}
        {...leadTo(email)}
      />
      <TextField
        ref={email}
        title={t('formEmailLabel')}
        placeholder={t('enterYourEmailAddress')}
        clearButton={false}
        disabled={disabled}
        {...emailInput}
        {...form.getFieldProps('email')}
        {...leadTo(password)}
      />
      <TextField
        ref={password}
        title={t('formPasswordLabel')}
        placeholder={t('use6OrMoreCharacters')}
        textType="new-password"
        disabled={disabled}
        {...passwordProps}
        onChangeText={changePassword}
        {...leadTo(confirmation)}
      />
      <TextField
        ref={confirmation}
        title={t('formConfirmPasswordLabel')}
        placeholder={t('verifyPassword')}
        textType="new-password"
        disabled={disabled}
        {...confirmationProps}
        returnKeyType="go"
      />
      <Button size="lg" loading={form.isSubmitting} disabled={disabled || form.isSubmitting} onPress={submit}>
        {t('SignUp')}
      </Button>
    </Form>
  )
}
