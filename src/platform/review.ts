import { isAvailableAsync, requestReview } from 'expo-store-review'
import type { StoreReview } from './capabilities'

export const review: StoreReview = {
  isAvailable: () => isAvailableAsync().catch(() => false),
  request: () => requestReview().catch(() => {}),
}
