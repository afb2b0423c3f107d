import type { RemoteConfig } from './capabilities'

export declare const remoteConfig: RemoteConfig
