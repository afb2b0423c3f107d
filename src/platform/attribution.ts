import type { Attribution } from './capabilities'

export declare const attribution: Attribution
