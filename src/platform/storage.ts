import type { KeyValueStore } from './capabilities'

export declare const storage: KeyValueStore
