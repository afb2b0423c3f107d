/*
 * Records session replay calls and forwards them to the replay service. Starting a session also
 * works without a service, so the caller gets a session id either way.
 */
import { connected, forward } from './base/connections'
import { record } from './base/recorder'
import type { SessionReplay } from './capabilities'
import { ids } from './ids'

export const sessionReplay: SessionReplay = {
  initialize(projectId) {
    record('replay', 'initialize', projectId)
    forward('sessionReplay', service => service.initialize(projectId))
  },
  startNewSession(onStart) {
    // Both ways of starting end here, so the id is recorded before the caller hears of it.
    const started = (sessionId: string) => {
      record('replay', 'session', sessionId)
      onStart(sessionId)
    }
    // Without a service onStart runs at once, within this call, with an id made here; otherwise
    // the service supplies it through the callback.
    if (connected.sessionReplay) forward('sessionReplay', service => service.startNewSession(started))
    else started(ids.timeBased())
  },
  setCustomUserId(id) {
    record('replay', 'userId', id)
    forward('sessionReplay', service => service.setCustomUserId(id))
  },
  setCustomTag(key, value) {
    record('replay', 'tag', { key, value })
    forward('sessionReplay', service => service.setCustomTag(key, value))
  },
  setCurrentScreenName(name) {
    record('replay', 'screen', name)
    forward('sessionReplay', service => service.setCurrentScreenName(name))
  },
}
