/*
 * Feeds readPush the differing shapes in which notifications arrive and expects one common
 * message, or null for what is no push.
 */
import type { Notification } from 'expo-notifications'
import { readPush } from './pushMessage'

const told = (trigger: object | null, content: object) =>
  readPush({ request: { trigger, content } } as unknown as Notification)

const alert = { msgId: '7', event_type: 'LANDED' }
const texts = { title: 'TP1354', body: 'Landed' }

// The iPhone case has no remoteMessage: its id comes from the payload's gcm.message_id and its
// data from the fields beside aps, though the content's own data is null.
test.each([
  [
    'an iPhone',
    { type: 'push', payload: { aps: { alert: texts }, 'gcm.message_id': 'm1', ...alert } },
    { ...texts, data: null },
  ],
  [
    'Android',
    { type: 'push', remoteMessage: { messageId: 'm1', notification: texts, data: alert } },
    { ...texts, data: alert },
  ],
])('a push tells its data on %s', (_, trigger, content) => {
  expect(told(trigger, content)).toMatchObject({ messageId: 'm1', notification: texts, data: alert })
})

// With neither remoteMessage nor payload, the data of the content is the last source. Any trigger
// type but push, or no trigger, gives null even when the texts and data are complete.
test('a push that was tapped in the tray of Android tells its data, a notice of the app is no push', () => {
  expect(told({ type: 'push', channelId: null }, { title: null, data: alert })).toMatchObject({ data: alert })
  expect(told({ type: 'channel' }, { ...texts, data: alert })).toBeNull()
  expect(told(null, { ...texts, data: alert })).toBeNull()
})
