/*
 * Loads the remote values and has them checked again when the app comes to the front, at most
 * hourly.
 */
import { fetchValues, remoteValues } from './base/remoteValues'
import { lifecycle } from './lifecycle'

const HOUR = 3_600_000

export const remoteConfig = remoteValues({
  load: fetchValues,
  onChange(check) {
    let checked = Date.now()
    return lifecycle.onStateChange(state => {
      // The hour counts from the subscription or the last check: a return after 59 minutes is
      // ignored, one after 60 checks.
      if (state !== 'active' || Date.now() - checked < HOUR) return
      checked = Date.now()
      check()
    })
  },
})
