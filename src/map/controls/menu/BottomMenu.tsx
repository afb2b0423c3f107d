/*
 * Lays out the search bar and five buttons, and settles what a press on each does. Playback,
 * discover and favourites hide the map's controls, while augmented reality and alerts navigate
 * away and leave them as they are. Alerts and favourites first pass a common check for a signed-in
 * user.
 */
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { logClick } from '@/core/analytics/logClick'
import { navigate } from '@/core/navigation'
import { t } from '@/i18n/i18n'
import { hideControls } from '@/map/controlsVisibility'
import { MENU_HEIGHT } from '@/map/heights'
import { togglePlayback } from '@/map/mapCardsSlice'
import { dispatch, getState } from '@/store/access'
import { AugmentedReality, FavoritesOutline, NotificationsOutline, PlaybackAlt } from '@/ui/icons/icons'
import { usePopup } from '@/ui/popups/usePopup'
import { isIOSHomeBar } from '@/ui/screen'
import { NavButton } from './NavButton'
import { SearchBar } from './SearchBar'

const logo = require('@/assets/icons/logo.png')

/** What belongs to an account asks strangers to sign in first. */
function useAccountOnly() {
  // The popup comes from a hook, so this one has to be called while rendering. The function it
  // returns can then be used in handlers.
  const { openDialog } = usePopup()
  return async (title: string, open: () => void) => {
    // Read at the press and not while rendering, so a sign-in counts even if the menu has not been
    // drawn since.
    if (getState().user.data.email) return open()
    const text = t('signInAccessFeature')
    // On this path open is not called, even after a yes: once signed in, the user has to press the
    // button again.
    if (await openDialog({ title, text, positiveButton: t('SignIn') })) navigate('LoginPage')
  }
}

function openAugmentedReality() {
  logClick('ar_clicked')
  navigate('AR')
}

function openPlayback() {
  // The time is taken here and handed over, since a reducer has to be free of such reads.
  dispatch(togglePlayback(Date.now()))
  hideControls()
}

interface BottomMenuProps {
  onSearchPress(): void
  onExplorePress(): void
  onFavoritesPress(): void
}

/** The search bar over the ways to other parts of the app. */
export function BottomMenu({ onSearchPress, onExplorePress, onFavoritesPress }: BottomMenuProps) {
  const accountOnly = useAccountOnly()

  function explore() {
    logClick('explore_clicked')
    onExplorePress()
    hideControls()
  }

  function openFavorites() {
    // Logged before the check, so presses by strangers count too. The controls are hidden only
    // inside the callback: who cancels the dialog keeps them.
    logClick('bookmarks_clicked')
    accountOnly(t('favorites'), () => {
      onFavoritesPress()
      hideControls()
    })
  }

  const openAlerts = () => accountOnly(t('alerts'), () => navigate('AlertsInboxPage'))

  return (
    <View style={styles.menu}>
      <SearchBar onPress={onSearchPress} />
      <View style={styles.buttons}>
        <NavButton icon={AugmentedReality} label="Orlume" onPress={openAugmentedReality} />
        <NavButton icon={PlaybackAlt} label={t('playback')} onPress={openPlayback} />
        <NavButton image={logo} label={t('discover')} onPress={explore} />
        <NavButton icon={NotificationsOutline} label={t('alerts')} onPress={openAlerts} />
        <NavButton icon={FavoritesOutline} label={t('favorites')} onPress={openFavorites} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create(({ spacing }) => ({
  menu: {
    justifyContent: 'space-between',
    height: MENU_HEIGHT,
    padding: spacing.$4,
    paddingBottom: isIOSHomeBar || spacing.$4,
  },
  // Past the padding, as long labels need the room.
  buttons: { flexDirection: 'row', gap: spacing.$2, marginHorizontal: -spacing.$3 },
}))
