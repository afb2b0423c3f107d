import { useEffect, useState } from 'react'
import { analytics } from '@/platform/analytics'
import { getState } from '@/store/access'
import { useClosePage } from '@/ui/frames/ownPage'
import { askForStoreReview } from './askForStoreReview'
import { InAppReviewBottomSheet } from './InAppReviewBottomSheet'

/** Who has once said that they like the app gets to the store's question at once. */
export function InAppReviewPage() {
  const [isKnown] = useState(() => getState().settings.lastReviewEnjoy)
  const closePage = useClosePage()
  useEffect(() => {
    analytics.logEvent('InAppReview_START')
    if (!isKnown) return
    askForStoreReview()
    closePage()
  }, [isKnown, closePage])
  return isKnown ? null : <InAppReviewBottomSheet />
}
