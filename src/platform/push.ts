import type { Push } from './capabilities'

export declare const push: Push
