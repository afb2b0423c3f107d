import {
  AndroidImportance,
  addNotificationResponseReceivedListener,
  dismissNotificationAsync,
  scheduleNotificationAsync,
  setNotificationCategoryAsync,
  setNotificationChannelAsync,
} from 'expo-notifications'
import { followedFlights } from './base/followedFlights'
import { quietly } from './base/quietly'

// A notice that is redrawn every minute must not ring every minute: it has a quiet channel of its own.
const CHANNEL = 'qz-followed-flights'

let isListening = false

function listen() {
  if (isListening) return
  isListening = true
  addNotificationResponseReceivedListener(({ notification, actionIdentifier }) =>
    followed.press(notification.request.identifier, actionIdentifier),
  )
}

async function prepare(unfollow: string) {
  listen()
  await setNotificationChannelAsync(CHANNEL, { name: 'Followed flights', importance: AndroidImportance.LOW })
  await setNotificationCategoryAsync(CHANNEL, [
    { identifier: 'unfollow', buttonTitle: unfollow, options: { opensAppToForeground: false } },
    { identifier: 'silence', buttonTitle: '🔕', options: { opensAppToForeground: false } },
  ])
}

const followed = followedFlights({
  show(uuid, { title, message }, unfollow) {
    quietly(async () => {
      await prepare(unfollow)
      await scheduleNotificationAsync({
        identifier: uuid,
        content: { title, body: message, sticky: true, autoDismiss: false, categoryIdentifier: CHANNEL },
        trigger: { channelId: CHANNEL },
      })
    })
  },
  hide: uuid => quietly(() => dismissNotificationAsync(uuid)),
})

export const { followNotice } = followed
