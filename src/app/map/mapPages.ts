import { getCurrentRouteName, navigate, onNavigation } from '@/core/navigation'
import { returnControls } from '@/map/controlsVisibility'
import { getState } from '@/store/access'

/** The map's controls make room for a page over it, and come back however that page is left. */
function showControlsAfterwards() {
  const stop = onNavigation(() => {
    if (getCurrentRouteName() !== 'Map') return
    stop()
    returnControls()
  })
}

/** Bookmarks belong to an account: signed out, the page to sign in opens instead. */
export function goToBookmarks(hasNewMapBookmark = false) {
  const { user, mapRegion } = getState()
  if (!user.data.email) return navigate('LoginPage')
  navigate('Bookmarks', { mapRegion: mapRegion.region, hasNewMapBookmark })
  showControlsAfterwards()
}

export function goToFlightFeed() {
  navigate('FlightFeed', { mapFeedLocation: getState().mapRegion.region })
  showControlsAfterwards()
}
