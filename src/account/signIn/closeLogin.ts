import { focusMap, navigate } from '@/core/navigation'
import { getState } from '@/store/access'

/** Leaves the sign-in pages. During the first start its last page still has to come. */
export function closeLogin() {
  const { privacyPolicyFirstTimeOpen, notificationsFirstTimeOpen } = getState().settings
  if (privacyPolicyFirstTimeOpen || notificationsFirstTimeOpen) navigate('OnboardingPermissions')
  else focusMap()
}
