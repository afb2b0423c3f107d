/*
 * Greets a new user with the picture carousel and a short text. The button stores the time of the
 * first opening, logs the press and leads on to the permissions page.
 */
import { useWindowDimensions } from 'react-native'
import { UnistylesRuntime } from 'react-native-unistyles'
import { analyticsLogEvent } from '@/core/analyticsParamsSlice'
import { navigate } from '@/core/navigation'
import { setFirstTimeOpen } from '@/core/settingsSlice'
import { t } from '@/i18n/i18n'
import { dispatch } from '@/store/access'
import { Flex } from '@/ui/layout/Flex'
import { B1, H2 } from '@/ui/text/Type'
import { FirstRunPage } from './FirstRunPage'
import { WelcomeCarousel } from './WelcomeCarousel'

const REST = 300 // points of the texts and the button below the pictures

export function Welcome() {
  const { height } = useWindowDimensions()
  const { insets } = UnistylesRuntime
  // A height of 844 with insets of 47 and 34 leaves 463 for the pictures. The result is held
  // between 180 and 620 below, so a height of 450 without insets gives 180, not 150.
  const room = height - insets.top - insets.bottom - REST

  function start() {
    dispatch(setFirstTimeOpen(Date.now()))
    dispatch(analyticsLogEvent('get_started_clicked'))
    navigate('OnboardingPermissions')
  }
  return (
    <FirstRunPage next={t('getStarted')} onNext={start}>
      <Flex gap="$6">
        <WelcomeCarousel height={Math.max(180, Math.min(room, 620))} />
        <Flex gap="$2">
          <H2 heading={1} align="center">
            {t('welcomeTitle')}
          </H2>
          <B1 weak align="center">
            {t('welcomeDesc')}
          </B1>
        </Flex>
      </Flex>
    </FirstRunPage>
  )
}
