/*
 * Claims reviews are available and only records the request.
 */
import { record } from './base/recorder'
import type { StoreReview } from './capabilities'

export const review: StoreReview = {
  isAvailable: async () => true,
  request: async () => record('review', 'request'),
}
