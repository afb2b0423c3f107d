import type { Dialogs } from './capabilities'

export declare const dialogs: Dialogs
