/*
 * Signs the user in by email and password or through the SSO buttons, and closes the login after
 * either succeeds. One `auth` object is handed to the frame and the buttons and also serves the
 * form, so they share the same login state. From here the user can also go on to password
 * recovery, taking the typed email along, or to registration.
 */
import { AppError } from '@/core/AppError'
import { navigate } from '@/core/navigation'
import type { PageProps } from '@/core/routeNames'
import { eraseLastEmail } from '@/core/userSlice'
import { t } from '@/i18n/i18n'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { Button } from '@/ui/buttons/Button'
import { Divider } from '@/ui/layout/Divider'
import { Flex } from '@/ui/layout/Flex'
import { usePopup } from '@/ui/popups/usePopup'
import { H2 } from '@/ui/text/Type'
import { AuthPage } from './signIn/AuthPage'
import { closeLogin } from './signIn/closeLogin'
import { LoginForm } from './signIn/LoginForm'
import { SSOButtons } from './signIn/SSOButtons'
import { useAuth } from './signIn/useAuth'

export function LoginPage({ route }: PageProps<'LoginPage'>) {
  // Prefills the form; it is erased from the store as soon as the email field gets the focus.
  const lastEmail = useSelector(state => state.user.lastEmail)
  const auth = useAuth()
  const popup = usePopup()
  const { isLoggingIn } = auth
  const close = () => closeLogin(route.key)

  async function signIn(values: { email: string; password: string }) {
    try {
      await auth.login(values)
      // Reached only when the login did not throw; after a failure the page stays open for another
      // try.
      close()
    } catch (error) {
      popup.openAlert({ title: t('error'), text: new AppError(error).message })
    }
  }
  return (
    <AuthPage title={t('SignIn')} loginDetails={auth.loginDetails}>
      <H2 heading={2} align="center">
        {t('welcomeBackToTovren')}
      </H2>
      <LoginForm
        defaultEmail={lastEmail}
        disabled={isLoggingIn}
        onSubmit={signIn}
        onEmailFocus={() => dispatch(eraseLastEmail())}
        onForgotPassword={email => navigate('RecoverPasswordPage', { email })}
      />
      <Divider>{t('orSignInWith')}</Divider>
      <SSOButtons auth={auth} onSignedIn={close} />
      <Flex align="center">
        <Button variant="text" disabled={isLoggingIn} onPress={() => navigate('RegisterPage')}>
          {t('createAnAccount')}
        </Button>
      </Flex>
    </AuthPage>
  )
}
