/*
 * Notes analytics calls in the recorder and passes them on to the connected services. Events and
 * screen views go through send, which drops them while collection is off, though they are still
 * recorded.
 */
import { forward } from './base/connections'
import { record } from './base/recorder'
import type { Analytics } from './capabilities'

let collecting = true

function send(call: (service: Analytics) => unknown) {
  if (collecting) forward('analytics', call)
}

export const analytics: Analytics = {
  logEvent(name, params) {
    record('analytics', name, params)
    send(service => service.logEvent(name, params))
  },
  logScreenView(params) {
    record('analytics', 'screen_view', params)
    send(service => service.logScreenView(params))
  },
  setConsentAll(granted) {
    // Consent and the collection switch bypass send, so the services hear of them even while
    // collection is off.
    record('analytics', 'consent', granted)
    forward('analytics', service => service.setConsentAll(granted))
  },
  setCollectionEnabled(on) {
    collecting = on
    record('analytics', 'collection', on)
    forward('analytics', service => service.setCollectionEnabled(on))
  },
}
