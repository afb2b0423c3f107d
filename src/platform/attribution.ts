/*
 * Notes attribution calls in the recorder first and then forwards them to the connected services.
 * It keeps no state and imposes no order of calls.
 */
import { forward } from './base/connections'
import { record, withoutTokens } from './base/recorder'
import type { Attribution } from './capabilities'

export const attribution: Attribution = {
  create(config) {
    record('attribution', 'create', config)
    forward('attribution', service => service.create(config))
  },
  trackEvent(token, partnerParameters) {
    record('attribution', token, partnerParameters)
    forward('attribution', service => service.trackEvent(token, partnerParameters))
  },
  appWillOpenUrl(url) {
    record('attribution', 'openUrl', url)
    // The services get the address only after withoutTokens has gone over it, so code that
    // forwards addresses elsewhere here should do the same.
    forward('attribution', service => service.appWillOpenUrl(withoutTokens(url)))
  },
  componentWillUnmount() {
    record('attribution', 'unmount')
    forward('attribution', service => service.componentWillUnmount())
  },
}
