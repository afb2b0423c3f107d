import type { Clipboard } from './capabilities'

export declare const clipboard: Clipboard
