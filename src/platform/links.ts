/*
 * Receives links through React Native's Linking, with the shared dynamic links mixed in, and sends
 * addresses to open through openWebAddress.
 */
import { Linking } from 'react-native'
import { dynamicLinks } from './base/dynamicLinks'
import { guarded } from './base/guard'
import { openWebAddress } from './base/webAddress'
import type { Links } from './capabilities'

export const links: Links = {
  ...dynamicLinks,
  // A failed read counts as having no start link.
  getInitialUrl: () => Linking.getInitialURL().catch(() => null),
  onUrl(listener) {
    const subscription = Linking.addEventListener(
      'url',
      guarded(({ url }) => listener({ url })),
    )
    return () => subscription.remove()
  },
  openUrl: url => openWebAddress(url, address => Linking.openURL(address)), // it needs its object
  hasAppSettings: true,
  openAppSettings: () => Linking.openSettings(),
}
