import { navigate } from '@/core/navigation'
import { getState } from '@/store/access'

/** Bookmarks belong to an account: signed out, the page to sign in opens instead. */
export function goToBookmarks(hasNewMapBookmark = false) {
  const { user, mapRegion } = getState()
  if (user.data.email) navigate('Bookmarks', { mapRegion: mapRegion.region, hasNewMapBookmark })
  else navigate('LoginPage')
}

export const goToFlightFeed = () => navigate('FlightFeed', { mapFeedLocation: getState().mapRegion.region })
