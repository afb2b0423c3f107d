import type { Share } from './capabilities'

export declare const share: Share
