import type { StoreReview } from './capabilities'

export declare const review: StoreReview
