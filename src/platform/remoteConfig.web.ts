/*
 * Takes the remote values from setup or else fetches them, and checks again at each 'config' event
 * from the server.
 */
import { fetchValues, remoteValues } from './base/remoteValues'
import { onServerEvent } from './web/serverEvents'
import { setup } from './web/setup'

export const remoteConfig = remoteValues({
  async load() {
    // The word 'fail' in setup stands for a failed fetch.
    if (setup.remoteConfig === 'fail') throw new Error('The remote configuration cannot be fetched.')
    return setup.remoteConfig ?? fetchValues()
  },
  onChange: check => onServerEvent('config', check),
})
