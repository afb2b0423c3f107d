import { closePage, focusMap, isOnTop, navigate } from '@/core/navigation'
import { getState } from '@/store/access'

/** Leaves the sign-in pages, unless the user has gone on. During the first start its last page still has to come. */
export function closeLogin(page: string) {
  const { privacyPolicyFirstTimeOpen, notificationsFirstTimeOpen } = getState().settings
  if (!isOnTop(page)) closePage(page)
  else if (privacyPolicyFirstTimeOpen || notificationsFirstTimeOpen) navigate('OnboardingPermissions')
  else focusMap()
}
