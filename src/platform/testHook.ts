import type { Unsubscribe } from './capabilities'
import type { MapProbe } from './map/types'

// Phones have no test hook.
export const installTestHook = () => {}

export const registerMapProbe =
  (_testID: string, _probe: MapProbe): Unsubscribe =>
  () => {}
