/*
 * Draws the buttons that sign in through Apple, Google or Facebook, with Apple's left out where
 * the platform does not support it. A press runs the matching method of auth and then onSignedIn;
 * a rejection skips onSignedIn and ends in an alert. The spinner belongs to the pressed button,
 * while auth.isLoggingIn disables them all.
 */
import { useState } from 'react'
import { AppError } from '@/core/AppError'
import { t } from '@/i18n/i18n'
import { appleSignIn } from '@/platform/signIn'
import { Button } from '@/ui/buttons/Button'
import type { IconComponent } from '@/ui/icons/glyph'
import { Apple, Facebook, Google } from '@/ui/icons/icons'
import { Flex } from '@/ui/layout/Flex'
import { usePopup } from '@/ui/popups/usePopup'
import type { useAuth } from './useAuth'

interface SSOButtonProps {
  icon: IconComponent
  disabled: boolean
  onPress(): Promise<void>
  children: string
}

function SSOButton({ icon, disabled, onPress, children }: SSOButtonProps) {
  const [isRunning, setRunning] = useState(false)
  const popup = usePopup()

  // The button hands this over as its press handler, so a failure of the sign-in is caught here
  // and turned into an alert.
  async function press() {
    setRunning(true)
    try {
      await onPress()
    } catch (error) {
      popup.openAlert({ title: t('error'), text: new AppError(error).message })
    }
    // Reached after success and failure alike, since the catch above does not throw again.
    setRunning(false)
  }
  return (
    <Button
      variant="inverted"
      color="gray"
      size="lg"
      icon={icon}
      loading={isRunning}
      disabled={disabled || isRunning}
      onPress={press}
    >
      {children}
    </Button>
  )
}

interface SSOButtonsProps {
  auth: ReturnType<typeof useAuth>
  onSignedIn(): void
}

/** Signs in with an account of another company. */
export function SSOButtons({ auth, onSignedIn }: SSOButtonsProps) {
  // Holds back the other buttons too; the pressed one is also held by its own isRunning.
  const disabled = auth.isLoggingIn
  return (
    <Flex gap="$3">
      {appleSignIn.isSupported && (
        <SSOButton icon={Apple} disabled={disabled} onPress={() => auth.apple().then(onSignedIn)}>
          {t('continueApple')}
        </SSOButton>
      )}
      <SSOButton icon={Google} disabled={disabled} onPress={() => auth.google().then(onSignedIn)}>
        {t('continueGoogle')}
      </SSOButton>
      <SSOButton icon={Facebook} disabled={disabled} onPress={() => auth.facebook().then(onSignedIn)}>
        {t('continueFacebook')}
      </SSOButton>
    </Flex>
  )
}
