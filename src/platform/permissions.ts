import type { Permissions } from './capabilities'

export declare const permissions: Permissions
