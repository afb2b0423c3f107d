/*
 * Shows each followed flight as an ongoing notice in the tray, with its uuid as id, and passes
 * pressed buttons back to `followed.press`.
 */
import { followedFlights } from '@/platform/base/followedFlights'
import { tray } from './tray'

export const followed = followedFlights({
  show(uuid, text) {
    const notice = { id: uuid, channelId: 'qz-channel', userInfo: { uuid }, ongoing: true, ...text }
    tray.show({ ...notice, actions: ['unfollow', 'silence'] }, button => followed.press(uuid, button))
  },
  hide: tray.remove,
})
