import type { Analytics } from './capabilities'

export declare const analytics: Analytics
