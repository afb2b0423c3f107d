/*
 * Asks the platform for the position, with defaults that a caller can override one by one.
 */
import type { PositionFix, PositionOptions } from '@/platform/capabilities'
import { device } from '@/platform/device'
import { position } from '@/platform/position'

const defaults: PositionOptions = {
  accuracy: device.os === 'ios' ? 'hundredMeters' : 'balanced',
  timeout: 15_000,
  maximumAge: 300_000,
  forceRequestLocation: true,
  showLocationDialog: true,
}

export async function getCurrentPosition(options: PositionOptions = {}): Promise<PositionFix> {
  const fix = await position.getCurrentPosition({ ...defaults, ...options })
  // A missing fix becomes a rejection without a reason, so callers must catch it.
  return fix ?? Promise.reject()
}
