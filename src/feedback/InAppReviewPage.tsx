import { useEffect, useState } from 'react'
import { goBack } from '@/core/navigation'
import { analytics } from '@/platform/analytics'
import { getState } from '@/store/access'
import { askForStoreReview } from './askForStoreReview'
import { InAppReviewBottomSheet } from './InAppReviewBottomSheet'

/** Who has once said that they like the app gets to the store's question at once. */
export function InAppReviewPage() {
  const [isKnown] = useState(() => getState().settings.lastReviewEnjoy)
  useEffect(() => {
    analytics.logEvent('InAppReview_START')
    if (!isKnown) return
    askForStoreReview()
    goBack()
  }, [isKnown])
  return isKnown ? null : <InAppReviewBottomSheet />
}
