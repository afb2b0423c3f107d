import type { SessionReplay } from './capabilities'

export declare const sessionReplay: SessionReplay
