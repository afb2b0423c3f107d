/*
 * Notes each analytics call with the recorder and forwards it to the product analytics service.
 * Opting out stops the forwarding but not the recording.
 */
import { forward } from './base/connections'
import { record } from './base/recorder'
import type { ProductAnalytics } from './capabilities'

/**
 * Lives in memory only, so each start begins opted in until setOptOut is called.
 */
let optedOut = false

function send(call: (service: ProductAnalytics) => unknown) {
  if (!optedOut) forward('productAnalytics', call)
}

export const productAnalytics: ProductAnalytics = {
  init(apiKey, userId) {
    record('product', 'init', { apiKey, userId })
    send(service => service.init(apiKey, userId))
  },
  track(name, properties) {
    record('product', name, properties)
    send(service => service.track(name, properties))
  },
  identify(properties) {
    record('product', 'identify', properties)
    send(service => service.identify(properties))
  },
  setGroup(type, value) {
    record('product', 'group', { type, value })
    send(service => service.setGroup(type, value))
  },
  setOptOut(optOut) {
    optedOut = optOut
    record('product', 'optOut', optOut)
    // Goes past send: with optedOut already true, send would swallow the very call that tells the
    // service to stop.
    forward('productAnalytics', service => service.setOptOut(optOut))
  },
  async flush() {
    record('product', 'flush')
    send(service => service.flush())
  },
}
