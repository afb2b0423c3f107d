import type { MapProbe } from './map/types'

// Called by a map when it mounts; answers with the function that takes the probe away again.
export declare function registerMapProbe(testID: string, probe: MapProbe): () => void
