/*
 * Finds start links in the setup or the page's query, takes later ones from the web helpers, and
 * opens addresses in a new tab.
 */
import { dynamicLinks } from './base/dynamicLinks'
import { record } from './base/recorder'
import { openWebAddress } from './base/webAddress'
import type { Links } from './capabilities'
import { openedDynamicLinks, openedLinks } from './web/openedLinks'
import { hasTestHook, setup } from './web/setup'

export const links: Links = {
  // The page's own address is no link: every start would count as one.
  getInitialUrl: async () => setup.link || new URLSearchParams(window.location.search).get('link') || null,
  onUrl: openedLinks.add,
  // A link from the setup goes before the shared source.
  getInitialDynamicLink: async () =>
    setup.dynamicLink ? { url: setup.dynamicLink } : dynamicLinks.getInitialDynamicLink(),
  onDynamicLink(listener) {
    // The listener joins two sources, so its removal has to undo both.
    const removers = [openedDynamicLinks.add(listener), dynamicLinks.onDynamicLink(listener)]
    return () => {
      for (const remove of removers) remove()
    }
  },
  // With the test hook, no tab opens.
  openUrl: url => openWebAddress(url, () => hasTestHook || window.open(url, '_blank', 'noopener,noreferrer')),
  hasAppSettings: false,
  openAppSettings: async () => record('link', 'settings'),
}
