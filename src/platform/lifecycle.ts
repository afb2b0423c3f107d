import type { Lifecycle } from './capabilities'

export declare const lifecycle: Lifecycle
