/*
 * Asks for a store review through the system; a failed availability check counts as not available.
 */
import { isAvailableAsync, requestReview } from 'expo-store-review'
import { quietly } from './base/quietly'
import type { StoreReview } from './capabilities'

export const review: StoreReview = {
  isAvailable: () => isAvailableAsync().catch(() => false),
  request: () => quietly(requestReview),
}
