import type { Notifications } from './capabilities'

export declare const notifications: Notifications
