import type { RefObject } from 'react'
import { t } from '@/i18n/i18n'
import type { TextInput } from '@/platform/text'
import type { FormFieldSpec } from '@/ui/inputs/useFormState'
import { validateEmail } from '@/ui/inputs/validateEmail'

const minLength = 6

/** The fields that the forms of accounts share, with their rules. */
export const emailField = (defaultValue = ''): FormFieldSpec => ({
  defaultValue,
  validate(value) {
    if (!value) return t('formRequired')
    return validateEmail(value) ? undefined : t('invalidEmailAddress')
  },
})

export const passwordField: FormFieldSpec = {
  defaultValue: '',
  validate(value) {
    if (!value) return t('formRequired')
    return value.length < minLength ? t('passMinCharError') : undefined
  },
}

export const confirmationField: FormFieldSpec = {
  defaultValue: '',
  validate(value, values) {
    const fault = passwordField.validate(value, values)
    return fault ?? (value === values.password ? undefined : t('passwordsDontMatch'))
  },
}

export const nameField: FormFieldSpec = {
  defaultValue: '',
  validate: value => (value.trim() ? undefined : t('formRequired')),
}

/** How an e-mail address is typed and filled in. */
export const emailInput = {
  autoCapitalize: 'none',
  autoComplete: 'email',
  autoCorrect: false,
  keyboardType: 'email-address',
} as const

/** Makes the Enter key of a field lead on to the next one in place of sending the form. */
export const leadTo = (next: RefObject<TextInput | null>) =>
  ({ returnKeyType: 'next', submitBehavior: 'submit', onSubmitEditing: () => next.current?.focus() }) as const
