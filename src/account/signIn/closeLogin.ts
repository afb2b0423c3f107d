import { closePage, focusMap, getCurrentRouteName, isOnTop, navigate } from '@/core/navigation'
import { selectIsSignedIn } from '@/core/userSlice'
import { getState } from '@/store/access'

/** Leaves the sign-in pages, unless the user has gone on. During the first start its last page still has to come. */
export function closeLogin(page: string) {
  const { privacyPolicyFirstTimeOpen, notificationsFirstTimeOpen } = getState().settings
  // A slow answer may find another of these pages, which nobody needs any more.
  const isOnAnother = ['LoginPage', 'RegisterPage'].includes(getCurrentRouteName())
  if (!isOnTop(page) && !(isOnAnother && selectIsSignedIn(getState()))) closePage(page)
  else if (privacyPolicyFirstTimeOpen || notificationsFirstTimeOpen) navigate('OnboardingPermissions')
  else focusMap()
}
