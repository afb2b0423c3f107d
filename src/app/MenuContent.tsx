/*
 * Fills the menu with its entries and reacts when the drawer opens or closes. Entries go to their
 * target through navigateTo, in many cases by way of onMenuItemPress, which logs the click first.
 * The status comes from useDrawerStatus, so this has to be drawn inside the drawer. It is passed
 * up to the parent and also decides when the controls of the map are shown or put back.
 */
import { useDrawerStatus } from '@react-navigation/drawer'
import { useEffect, useRef } from 'react'
import type { AnalyticsEvent } from '@/core/analytics/attributionEvents'
import { logClick } from '@/core/analytics/logClick'
import { closeDrawer, focusMap, navigate } from '@/core/navigation'
import { useLocale } from '@/core/useLocale'
import { t } from '@/i18n/i18n'
import { toFirstUpperCase } from '@/i18n/inCapitals'
import { toggleAirportLive } from '@/map/airportLiveSlice'
import { toggleControls } from '@/map/controlsVisibility'
import { dispatch, getState } from '@/store/access'
import { useSelector } from '@/store/hooks'
import * as icons from '@/ui/icons/icons'
import { SideMenu } from './SideMenu'

/**
 * These labels are not translated: they show only to users with isDebug and in development builds.
 */
const adminLabel = 'Admin'
const developerLabels = { section: 'Development', gallery: 'Components' }

/**
 * FleetTracker is left out because it is no page for navigate. In navigateTo the check for it
 * narrows the rest to this type.
 */
type MenuPage = 'VHF' | 'Settings' | 'ContactPage' | 'About' | 'Blog' | 'Account' | 'ScreenTest'

function navigateTo(target: MenuPage | 'FleetTracker') {
  closeDrawer()
  // The fleet tracker is reached by giving the map a key to focus on; the other targets are pages.
  if (target === 'FleetTracker') focusMap({ key: 'fleet-tracker' })
  else navigate(target)
}

function onMenuItemPress(target: MenuPage | 'FleetTracker', event: AnalyticsEvent) {
  logClick(event)
  navigateTo(target)
}

// While the menu is open the map shows its controls, also in full-screen mode.
function useFullScreenPause(status: 'open' | 'closed') {
  // Holds menuHide as it was at the last opening, and undefined before the first. It is a ref
  // because a change needs no new draw.
  const menuHideAtOpening = useRef<boolean>(undefined)

  useEffect(() => {
    // Read at the moment the status changes, not subscribed to: a later change of the cards or the
    // controls must not run this effect again.
    const { mapCards, station } = getState()
    if (status === 'open') {
      menuHideAtOpening.current = mapCards.menuHide
      // Opened in full-screen mode, true is remembered and the controls are brought back.
      if (mapCards.menuHide) toggleControls()
      return
    }
    if (menuHideAtOpening.current === undefined) return // it has not been open yet
    // Only an open card or loaded station data lets full-screen mode return. With neither, the
    // controls stay as they are when the menu closes.
    const showsCards = mapCards.stack.length > 0 || Object.keys(station.data).length > 0
    // Remembered true and now false: the toggle hides the controls again. If both are equal, a
    // toggle would change what the user had before.
    if (showsCards && mapCards.menuHide !== menuHideAtOpening.current) toggleControls()
  }, [status])
}

interface MenuContentProps {
  setDrawerStatusParent(status: 'open' | 'closed'): void
}

export function MenuContent({ setDrawerStatusParent }: MenuContentProps) {
  // Having an email is what counts as logged in. It also stands in for a name that is empty.
  const { email, name, isDebug } = useSelector(state => state.user.data)
  const status = useDrawerStatus()
  useLocale()
  useFullScreenPause(status)
  // Done in an effect, since React does not allow a component to set the state of its parent while
  // it draws.
  useEffect(() => setDrawerStatusParent(status), [status, setDrawerStatusParent])

  return (
    <SideMenu>
      <SideMenu.AccountItem
        isLoggedIn={!!email}
        userName={name || email}
        onPress={() => (email ? navigateTo('Account') : navigate('LoginPage'))}
      />
      <SideMenu.Divider />
      <SideMenu.Item
        icon={icons.FleetTracker}
        onPress={() => onMenuItemPress('FleetTracker', 'fleet_tracker_menu_clicked')}
      >
        {t('fleetTracker')}
      </SideMenu.Item>
      <SideMenu.Item icon={icons.Radio} onPress={() => onMenuItemPress('VHF', 'radio_menu_clicked')}>
        {t('airbandRadio')}
      </SideMenu.Item>
      <SideMenu.Divider />
      <SideMenu.Item
        icon={icons.Settings}
        onPress={() => onMenuItemPress('Settings', 'settings_menu_clicked')}
      >
        {t('settings')}
      </SideMenu.Item>
      <SideMenu.Divider />
      <SideMenu.Item
        icon={icons.Contact}
        onPress={() => onMenuItemPress('ContactPage', 'contact_menu_clicked')}
      >
        {t('contact')}
      </SideMenu.Item>
      <SideMenu.Item icon={icons.InfoAlt} onPress={() => onMenuItemPress('About', 'about_menu_clicked')}>
        {toFirstUpperCase(t('about'))}
      </SideMenu.Item>
      <SideMenu.Item icon={icons.Blog} onPress={() => onMenuItemPress('Blog', 'about_menu_clicked')}>
        {t('blog')}
      </SideMenu.Item>
      {isDebug && (
        <>
          <SideMenu.Divider>{adminLabel}</SideMenu.Divider>
          <SideMenu.Item
            icon={icons.AirportNext}
            onPress={() => {
              // Switches a state of the map in place: there is no page to go to, and the drawer is
              // not closed here.
              logClick('airport_next_clicked')
              dispatch(toggleAirportLive())
            }}
          >
            {t('airportNextLive')}
          </SideMenu.Item>
        </>
      )}
      {__DEV__ && (
        <>
          <SideMenu.Divider>{developerLabels.section}</SideMenu.Divider>
          <SideMenu.Item icon={icons.Settings} onPress={() => navigateTo('ScreenTest')}>
            {developerLabels.gallery}
          </SideMenu.Item>
        </>
      )}
    </SideMenu>
  )
}
