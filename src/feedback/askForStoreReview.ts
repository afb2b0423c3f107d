import { review } from '@/platform/review'

/** Shows the store's own question, where there is a store. */
export async function askForStoreReview() {
  if (await review.isAvailable()) await review.request()
}
