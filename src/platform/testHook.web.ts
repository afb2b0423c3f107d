import { emitAR } from './augmented/scene'
import { clearRecords, records } from './base/recorder'
import type { Unsubscribe } from './capabilities'
import type { MapProbe } from './map/types'
import { storage } from './storage'
import { appState } from './web/appState'
import { pressBack } from './web/backButton'
import { runBackgroundWork } from './web/backgroundWork'
import { followed } from './web/followed'
import { openedDynamicLinks, openedLinks } from './web/openedLinks'
import { pretendedPose } from './web/pretendedPose'
import { arrived, opened } from './web/pushes'
import { receiveServerEvent } from './web/serverEvents'
import { setup } from './web/setup'
import { tray } from './web/tray'

const probes = new Map<string, MapProbe>()

/** Called by a map when it mounts; the answer takes the probe away again. */
export function registerMapProbe(testID: string, probe: MapProbe): Unsubscribe {
  probes.set(testID, probe)
  return () => {
    if (probes.get(testID) === probe) probes.delete(testID)
  }
}

function mapProbe(testID: string) {
  const probe = probes.get(testID)
  if (!probe) throw new Error(`No map "${testID}" is shown.`)
  return probe
}

// The condition stands here in full, so that the compiler drops the hook from ordinary builds.
export function installTestHook() {
  if (!__DEV__ && process.env.EXPO_PUBLIC_TEST_HOOK !== '1') return
  window.__platform = {
    records,
    clearRecords,
    openLink: url => openedLinks.emit({ url }),
    openDynamicLink: url => openedDynamicLinks.emit({ url }),
    deliverPush: arrived.emit,
    openPush: opened.emit,
    tray: tray.list,
    tapNotification: tray.tap,
    setPermission(name, answer) {
      setup.permissions = { ...setup.permissions, [name]: answer }
    },
    setPosition(position) {
      setup.position = position
    },
    setNetwork(state) {
      setup.network = state
    },
    setAppState: appState.set,
    setRemoteConfig(values) {
      setup.remoteConfig = values
      receiveServerEvent('config', '{}')
    },
    setSignIn(provider, answer) {
      setup.signIn = { ...setup.signIn, [provider]: answer }
    },
    pressBack,
    runBackgroundTask: runBackgroundWork,
    emitFollow: (event, payload) => followed.events[event].emit(payload),
    emitAR,
    setARPose: pretendedPose.set,
    readStorage: storage.getItem,
    map: mapProbe,
  }
}
