/*
 * Lets a visitor create an account, either with the form or through the SSO buttons, and shares
 * one `auth` object between both ways. `isLoggingIn` from it disables the form and the link to the
 * login page, and `loginDetails` goes to the frame around the page. Both ways end in `close`,
 * which is given this route's key.
 */
import { AppError } from '@/core/AppError'
import { popTo } from '@/core/navigation'
import type { PageProps } from '@/core/routeNames'
import { t } from '@/i18n/i18n'
import { inCapitals, toFirstUpperCase } from '@/i18n/inCapitals'
import { Button } from '@/ui/buttons/Button'
import { Divider } from '@/ui/layout/Divider'
import { Flex } from '@/ui/layout/Flex'
import { usePopup } from '@/ui/popups/usePopup'
import { B2, H2 } from '@/ui/text/Type'
import { AuthPage } from './signIn/AuthPage'
import { closeLogin } from './signIn/closeLogin'
import { RegisterForm, type RegisterFormValues } from './signIn/RegisterForm'
import { SSOButtons } from './signIn/SSOButtons'
import { useAuth } from './signIn/useAuth'

export function RegisterPage({ route }: PageProps<'RegisterPage'>) {
  const auth = useAuth()
  const popup = usePopup()
  const { isLoggingIn } = auth
  const close = () => closeLogin(route.key)

  // Handles a refusal here and does not throw it on, so the form sees the promise fulfilled in
  // either case.
  async function signUp(values: RegisterFormValues) {
    try {
      const { msg } = await auth.register(values)
      popup.openAlert({ title: t('success'), text: msg, buttonText: inCapitals(t('gotIt')) })
      // Reached only after the server has accepted the values; a refusal skips it and the page
      // stays open.
      close()
    } catch (error) {
      popup.openAlert({ title: t('error'), text: new AppError(error).message })
    }
  }
  return (
    <AuthPage title={toFirstUpperCase(t('signUp'))} loginDetails={auth.loginDetails}>
      <Flex gap="$2">
        <H2 heading={2} align="center">
          {t('createAnAccount')}
        </H2>
        <B2 weak align="center">
          {t('createAnAccountDescription')}
        </B2>
      </Flex>
      <RegisterForm disabled={isLoggingIn} onSubmit={signUp} />
      <Divider>{t('Or')}</Divider>
      <SSOButtons auth={auth} onSignedIn={close} />
      <Flex row wrap center gap="$1">
        <B2>{t('alreadyHaveAccount').trim()}</B2>
        <Button variant="text" size="sm" inline disabled={isLoggingIn} onPress={() => popTo('LoginPage')}>
          {t('signInHere')}
        </Button>
      </Flex>
    </AuthPage>
  )
}
