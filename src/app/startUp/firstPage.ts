/*
 * Decides from the stored flags which page the app opens on.
 */
import type { Settings } from '@/core/settingsSlice'

export type FirstPage = 'OnboardingWelcome' | 'OnboardingPermissions' | 'FlightFeed' | 'Empty'

type Flags = Pick<
  Settings,
  'firstTimeOpen' | 'privacyPolicyFirstTimeOpen' | 'notificationsFirstTimeOpen' | 'initFlightFeed'
>

export const isFirstRun = (flags: Omit<Flags, 'initFlightFeed'>) =>
  flags.firstTimeOpen || flags.privacyPolicyFirstTimeOpen || flags.notificationsFirstTimeOpen

// "Empty" shows the bare map.
export function chooseFirstPage(flags: Flags): FirstPage {
  if (flags.firstTimeOpen) return 'OnboardingWelcome'
  // firstTimeOpen is false by now, so one of the other two flags is set. After a migration that
  // repeats the first run, a returning user lands here and skips the welcome.
  if (isFirstRun(flags)) return 'OnboardingPermissions'
  return flags.initFlightFeed ? 'FlightFeed' : 'Empty'
}
