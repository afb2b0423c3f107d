import type { Ids } from './capabilities'

export declare const ids: Ids
