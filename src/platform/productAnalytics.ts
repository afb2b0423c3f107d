import type { ProductAnalytics } from './capabilities'

export declare const productAnalytics: ProductAnalytics
