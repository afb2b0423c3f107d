import type { LiveTransports } from './capabilities'

export declare const liveTransport: LiveTransports
