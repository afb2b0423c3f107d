/*
 * Asks for an email address and requests a password reset for it. The form checks and hands over
 * the value, and the outcome is told in an alert: success leads back by closing this page, failure
 * leaves the form in place.
 */
import { emailField, emailInput } from '@/core/accountFields'
import { closePage } from '@/core/navigation'
import type { PageProps } from '@/core/routeNames'
import { t } from '@/i18n/i18n'
import { Button } from '@/ui/buttons/Button'
import { Form } from '@/ui/inputs/Form'
import { TextField } from '@/ui/inputs/TextField'
import { useFormState } from '@/ui/inputs/useFormState'
import { Flex } from '@/ui/layout/Flex'
import { usePopup } from '@/ui/popups/usePopup'
import { B2, H2 } from '@/ui/text/Type'
import { AuthPage } from './signIn/AuthPage'
import { useAuth } from './signIn/useAuth'

export function RecoverPasswordPage({ route: { key, params } }: PageProps<'RecoverPasswordPage'>) {
  const { resetPassword } = useAuth()
  const popup = usePopup()
  // The login page passes its email along; without parameters the field gets undefined as its
  // start value.
  const form = useFormState({ fields: { email: emailField(params?.email) } })

  // Shared by the form and the button, so both ways of sending take the same path.
  const submit = form.handleSubmit(async ({ email }) => {
    try {
      await resetPassword(email)
      popup.openAlert({
        title: t('success'),
        text: t('resetPasswordSuccess'),
        buttonText: t('backToSignInPage'),
        // Closes only once the alert is dismissed, so the message can be read first.
        onClose: () => closePage(key),
      })
    } catch {
      // Every failure gets this same text; the error itself is not shown.
      popup.openAlert({ title: t('error'), text: t('forgotPasswordFailed') })
    }
  })
  return (
    <AuthPage title={t('recoverPassword')}>
      <Flex gap="$2">
        <H2 heading={2} align="center">
          {t('forgotPassword?')}
        </H2>
        <B2 weak align="center">
          {t('recoverPasswordDescription')}
        </B2>
      </Flex>
      <Form onSubmit={submit}>
        <TextField
          title={t('formEmailLabel')}
          placeholder={t('enterYourEmailAddress')}
          {...emailInput}
          {...form.getFieldProps('email')}
          returnKeyType="send"
        />
      </Form>
      <Flex grow={1} justify="end">
        <Button size="lg" loading={form.isSubmitting} disabled={form.isSubmitting} onPress={submit}>
          {t('resetPassword')}
        </Button>
      </Flex>
    </AuthPage>
  )
}
