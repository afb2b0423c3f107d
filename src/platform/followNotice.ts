import type { FollowNotice } from './capabilities'

export declare const followNotice: FollowNotice
