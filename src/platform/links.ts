import type { Links } from './capabilities'

export declare const links: Links
