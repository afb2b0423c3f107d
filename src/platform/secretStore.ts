import type { SecretStore } from './capabilities'

export declare const secretStore: SecretStore
