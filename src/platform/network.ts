import type { Network } from './capabilities'

export declare const network: Network
