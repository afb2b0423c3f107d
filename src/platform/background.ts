import type { BackgroundFetch, BackgroundTimers, ForegroundService } from './capabilities'

export declare const foregroundService: ForegroundService
export declare const backgroundFetch: BackgroundFetch
export declare const backgroundTimers: BackgroundTimers
