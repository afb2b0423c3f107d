/*
 * Shows the four fields of a contact message and hands their values to the caller's `onSubmit`.
 * The form state checks the fields and tracks the sending, while refs link each field to the next.
 * What happens to the values, and what the user is told, is up to the caller.
 */
import { useRef } from 'react'
import { emailField, emailInput, leadTo } from '@/core/accountFields'
import { t } from '@/i18n/i18n'
import { toFirstUpperCase } from '@/i18n/inCapitals'
import type { TextInput } from '@/platform/text'
import { Button } from '@/ui/buttons/Button'
import { Form } from '@/ui/inputs/Form'
import { TextField } from '@/ui/inputs/TextField'
import { type FormFieldSpec, useFormState } from '@/ui/inputs/useFormState'

export interface ContactFormValues {
  name: string
  email: string
  subject: string
  message: string
}

interface ContactFormProps {
  defaultValues?: Partial<ContactFormValues>
  onSubmit(values: ContactFormValues): Promise<void>
}

/**
 * Builds a field that must not be empty. The error is translated when the check runs, so it is in
 * the language of that moment. A missing default becomes an empty string.
 */
const required = (error: Parameters<typeof t>[0], defaultValue = ''): FormFieldSpec => ({
  defaultValue,
  validate: value => (value ? undefined : t(error)),
})

export function ContactForm({ defaultValues = {}, onSubmit }: ContactFormProps) {
  const form = useFormState({
    fields: {
      name: required('contactNameRequiredError', defaultValues.name),
      email: emailField(defaultValues.email),
      subject: required('contactSubjectRequiredError', defaultValues.subject),
      message: required('contactMessageRequiredError', defaultValues.message),
    },
  })
  // Each ref is given to the field before it: name leads to email, email to subject, subject to
  // message.
  const email = useRef<TextInput>(null)
  const subject = useRef<TextInput>(null)
  const message = useRef<TextInput>(null)
  // Shared by the form and its button, so both ways of sending pass through the same handling.
  const submit = form.handleSubmit(onSubmit)
  return (
    <Form onSubmit={submit}>
      <TextField
        hint={t('firstAndLastName')}
        autoComplete="name"
        {...form.getFieldProps('name')}
        {...leadTo(email)}
      />
      <TextField
        ref={email}
        hint={t('formEmailLabel')}
        {...emailInput}
        {...form.getFieldProps('email')}
        {...leadTo(subject)}
      />
      <TextField ref={subject} hint={t('subject')} {...form.getFieldProps('subject')} {...leadTo(message)} />
      <TextField
        ref={message}
        hint={toFirstUpperCase(t('message'))}
        multiline
        {...form.getFieldProps('message')}
      />
      <Button size="lg" loading={form.isSubmitting} disabled={form.isSubmitting} onPress={submit}>
        {toFirstUpperCase(t('send'))}
      </Button>
    </Form>
  )
}
