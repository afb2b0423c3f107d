import { Linking } from 'react-native'
import { dynamicLinks } from './base/dynamicLinks'
import { record } from './base/recorder'
import { isWebAddress } from './base/webAddress'
import type { Links } from './capabilities'

export const links: Links = {
  ...dynamicLinks,
  getInitialUrl: () => Linking.getInitialURL().catch(() => null),
  onUrl(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener({ url }))
    return () => subscription.remove()
  },
  async openUrl(url) {
    record('link', isWebAddress(url) ? 'open' : 'refused', url)
    if (!isWebAddress(url)) throw new Error('Only web addresses open.')
    await Linking.openURL(url)
  },
  openAppSettings: () => Linking.openSettings(),
}
