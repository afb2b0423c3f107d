/*
 * Shows a switch for each permission and keeps the user's choice in local state until the button
 * is pressed. Submitting covers the page, hands the choice to askPermissions and waits for it,
 * then writes the choice and the first-run flags to the settings and moves to the map. Switching
 * and submitting are both logged as analytics events.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import type { AnalyticsEvent } from '@/core/analytics/attributionEvents'
import { analyticsLogEvent } from '@/core/analyticsParamsSlice'
import { focusMap } from '@/core/navigation'
import {
  type OnboardingPermission,
  setNotificationsFirstTimeOpen,
  setOnboardingPermissions,
  setPrivacyPolicyFirstTimeOpen,
} from '@/core/settingsSlice'
import { type TextKey, t } from '@/i18n/i18n'
import { dispatch } from '@/store/access'
import type { IconComponent } from '@/ui/icons/glyph'
import { LocationPin, NotificationsOutline, Tracking } from '@/ui/icons/icons'
import { Loader } from '@/ui/images/Loader'
import { Switch } from '@/ui/inputs/Switch'
import { Box } from '@/ui/layout/Box'
import { Flex } from '@/ui/layout/Flex'
import { B1, B3, H2 } from '@/ui/text/Type'
import { askPermissions } from './askPermissions'
import { FirstRunPage } from './FirstRunPage'

interface Row {
  permission: OnboardingPermission
  title: TextKey
  description: TextKey
  icon: IconComponent
  event: AnalyticsEvent
}

/**
 * The order here is the order of the cards and also the first order of the chosen list, in which
 * all of them start switched on.
 */
const rows: Row[] = [
  {
    permission: 'location',
    title: 'location',
    description: 'shareYourLocationForMoreAccurateFlightInfoNearby',
    icon: LocationPin,
    event: 'location_permit_clicked',
  },
  {
    permission: 'notifications',
    title: 'Notifications',
    description: 'get247FlightUpdatesWithPushNotificationsEnabled',
    icon: NotificationsOutline,
    event: 'notification_permit_clicked',
  },
  {
    permission: 'tracking',
    title: 'tracking',
    description: 'ppClarity',
    icon: Tracking,
    event: 'tracking_permit_clicked',
  },
]

/** The user says what the app may ask for, before the system's own prompts do. */
export function OnboardingPermissions() {
  const [chosen, setChosen] = useState(rows.map(({ permission }) => permission))
  const [isSubmitting, setSubmitting] = useState(false)

  // Removes the permission and compares lengths to learn whether it was there. From ['location',
  // 'tracking'], toggling 'tracking' leaves one entry, so it is now off; toggling it again finds
  // the length unchanged and appends it.
  function togglePermission({ permission, event }: Row) {
    const others = chosen.filter(other => other !== permission)
    const enabled = others.length === chosen.length
    dispatch(analyticsLogEvent(event, { enabled }))
    setChosen(enabled ? [...others, permission] : others)
  }

  // The flag is not lowered again: the cover stays up until the page is left, and a further press
  // returns at once.
  async function submit() {
    if (isSubmitting) return
    setSubmitting(true)
    dispatch(analyticsLogEvent('continue_onboarding2_clicked'))
    // Must come before the settings are written. If the app is closed while a prompt is open, the
    // first-run flags are still unset. A failed prompt is caught inside, so the steps below run
    // all the same. Location has no prompt in there; its choice is just stored.
    await askPermissions(chosen)
    dispatch(setPrivacyPolicyFirstTimeOpen())
    dispatch(setNotificationsFirstTimeOpen())
    dispatch(setOnboardingPermissions(chosen))
    focusMap()
  }
  return (
    <>
      <FirstRunPage next={t('continue')} onNext={submit}>
        <Flex gap="$6" pt="$6" style={styles.column}>
          <H2 heading={1} align="center">
            {t('forABetterExperienceEnablePermissions', { newLine: '\n' })}
          </H2>
          <Flex gap="$3">
            {rows.map(row => (
              <PermissionCard
                key={row.permission}
                {...row}
                isOn={chosen.includes(row.permission)}
                onToggle={() => togglePermission(row)}
              />
            ))}
          </Flex>
        </Flex>
      </FirstRunPage>
      {isSubmitting && (
        <Flex absoluteFill center role="status" style={styles.cover}>
          <Loader size="large" />
        </Flex>
      )}
    </>
  )
}

type PermissionCardProps = Row & { isOn: boolean; onToggle(): void }

/**
 * Holds no state: the switch shows isOn, and a change merely calls onToggle, which works out the
 * new value from the chosen list. The icon is renamed with a capital because JSX reads a
 * lower-case tag as a built-in element.
 */
const PermissionCard = ({ title, description, icon: Icon, isOn, onToggle }: PermissionCardProps) => (
  <Box>
    <Flex row align="center" gap="$4" p="$4">
      <Flex gap="$2" flex={1}>
        <Flex row align="center" gap="$2">
          <Icon width={20} height={20} />
          <B1 bold>{t(title)}</B1>
        </Flex>
        <B3 weak>{t(description)}</B3>
      </Flex>
      <Switch accessibilityLabel={t(title)} value={isOn} onChange={onToggle} />
    </Flex>
  </Box>
)

/**
 * The cover fills the whole page, button included, while the column stops growing at 450 points.
 */
const styles = StyleSheet.create(theme => ({
  column: { alignSelf: 'center', width: '100%', maxWidth: 450 },
  cover: { backgroundColor: theme.colors.backdrop },
}))
