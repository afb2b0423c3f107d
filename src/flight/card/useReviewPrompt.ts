import { useEffect, useRef } from 'react'
import { navigate } from '@/core/navigation'
import { promptReview } from '@/core/settingsSlice'
import { hasFlightCard } from '@/map/mapCardsSlice'
import { dispatch, getState } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { isLandscape } from '@/ui/screen'

const ROUND = 8 // closed cards
const ASKED_AT = 3 // of each round
const PAUSE = 60 * 24 * 60 * 60 * 1000 // ms

function askForReview() {
  const { user, settings } = getState()
  const now = Date.now()
  if (!user.data.email || now - (settings.lastReviewPrompt ?? 0) <= PAUSE) return
  dispatch(promptReview(now))
  navigate('InAppReviewModal')
}

/** Now and then asks signed-in users how they like the app, when they have closed a card. */
export function useReviewPrompt() {
  const hasCard = useSelector(state => hasFlightCard(state.mapCards))
  const hadCard = useRef(hasCard)
  const closed = useRef(0)
  useEffect(() => {
    const isClosed = hadCard.current && !hasCard
    hadCard.current = hasCard
    if (!isClosed || isLandscape()) return
    closed.current += 1
    if (closed.current % ROUND === ASKED_AT) askForReview()
  }, [hasCard])
}
