/*
 * Draws the floating menu button; a press toggles the drawer first and then requests the about and
 * blog pages, so the drawer does not wait for them.
 */
import { url } from '@/api/http/url'
import { toggleDrawer } from '@/core/navigation'
import { useLocale } from '@/core/useLocale'
import { t } from '@/i18n/i18n'
import { localized } from '@/site/siteAddress'
import { fetchUrlContents } from '@/site/webSlice'
import { dispatch, getState } from '@/store/access'
import { FloatingButton, FloatingButtons } from '@/ui/buttons/FloatingButtons'
import { Hamburger } from '@/ui/icons/icons'

/** Opens the side menu, and fetches its pages in the user's language meanwhile. */
export function MapMenuButton() {
  const { locale } = useLocale()
  function openMenu() {
    // Read at the press rather than selected, so the button is not redrawn when the menu hides; a
    // press while it is hidden does nothing.
    if (getState().mapCards.menuHide) return
    toggleDrawer()
    for (const page of [url.about, url.blog]) dispatch(fetchUrlContents(localized(page, locale)))
  }
  return (
    <FloatingButtons>
      <FloatingButton icon={Hamburger} label={t('more')} onPress={openMenu} testID="menu-button" />
    </FloatingButtons>
  )
}
