import type { Drags } from './capabilities'

// Browsers take a touch from all gestures once something scrolls with it.
export const drags: Drags = { vertical: {}, sideways: {} }
