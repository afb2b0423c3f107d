/*
 * Puts an object on `window.__platform` through which a test can drive the page and look into it.
 * Some members write to the shared `setup`, which the platform's modules consult before they ask
 * the browser or the user. Others emit events as if a link or push had arrived, or hand out
 * functions of the modules themselves. Nothing is there until `installTestHook` has been called.
 */
import { emitAR } from './augmented/scene'
import { connected } from './base/connections'
import { clearRecords, records } from './base/recorder'
import { probeOf } from './map/mapProbe'
import { storage } from './storage'
import { appState } from './web/appState'
import { pressBack } from './web/backButton'
import { runBackgroundWork } from './web/backgroundWork'
import { followed } from './web/followed'
import { networkState } from './web/networkState'
import { openedDynamicLinks, openedLinks } from './web/openedLinks'
import { pretendedPose } from './web/pretendedPose'
import { arrived, opened } from './web/pushes'
import { receiveServerEvent } from './web/serverEvents'
import { setup } from './web/setup'
import { tray } from './web/tray'

export function installTestHook() {
  window.__platform = {
    records,
    clearRecords,
    openPage(name, params) {
      // `connected.pages` is looked up with each call, so the hook may be installed before the app
      // has set it.
      if (!connected.pages) throw new Error('The app has not started yet.')
      connected.pages.open(name, params)
    },
    openLink: url => openedLinks.emit({ url }),
    openDynamicLink: url => openedDynamicLinks.emit({ url }),
    deliverPush: arrived.emit,
    openPush: opened.emit,
    tray: tray.list,
    tapNotification: tray.tap,
    setPermission(name, answer) {
      // Merges by name, so answers given earlier for other permissions stay in force.
      setup.permissions = { ...setup.permissions, [name]: answer }
    },
    setPosition(position) {
      setup.position = position
    },
    setNetwork: networkState.set,
    setAppState: appState.set,
    setRemoteConfig(values) {
      // The values must be in place before the event goes out, so that whoever reads them on
      // hearing it finds the new ones.
      setup.remoteConfig = values
      receiveServerEvent('config', '{}')
    },
    setSignIn(provider, answer) {
      // `askForAccount` takes this answer instead of opening its dialog; "fail" makes it throw.
      setup.signIn = { ...setup.signIn, [provider]: answer }
    },
    pressBack,
    runBackgroundTask: runBackgroundWork,
    // `event` picks the emitter by its name in `followed.events`.
    emitFollow: (event, payload) => followed.events[event].emit(payload),
    emitAR,
    setARPose: pretendedPose.set,
    readStorage: storage.getItem,
    map(testID) {
      const probe = probeOf(testID)
      if (!probe) throw new Error(`No map "${testID}" is shown.`)
      return probe
    },
  }
}
