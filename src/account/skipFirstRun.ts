import { resetStackNavigation, resetTo, stackNavigationRef } from '@/core/navigation'
import {
  setFirstTimeOpen,
  setNotificationsFirstTimeOpen,
  setPrivacyPolicyFirstTimeOpen,
} from '@/core/settingsSlice'
import { dispatch } from '@/store/access'

/** Until the first-run screens are built, a first start leads straight to the map. */
export function skipFirstRun() {
  dispatch(setFirstTimeOpen(Date.now()))
  dispatch(setNotificationsFirstTimeOpen())
  dispatch(setPrivacyPolicyFirstTimeOpen())
  // The page stack takes orders once it has drawn its first page.
  setTimeout(() => {
    const openedByLink = stackNavigationRef.getRootState()?.routes.slice(1)
    resetStackNavigation()
    if (openedByLink?.length)
      setTimeout(() => resetTo('Empty', openedByLink as Parameters<typeof resetTo>[1]))
  })
}
