import type { AppearanceControl } from './capabilities'

export declare const appearance: AppearanceControl
