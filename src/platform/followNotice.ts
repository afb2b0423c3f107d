/*
 * Shows a lasting notice for each followed flight. `followedFlights` keeps the rules and is given
 * the means to show, hide and look up notices. What a notice needs for its renewal is stored in
 * its own data, so `renew` can work from the notices that are still shown, even after the app was
 * closed. It runs as a background task and, on Android, also ten seconds after the start.
 */
import { BackgroundTaskResult, registerTaskAsync, unregisterTaskAsync } from 'expo-background-task'
import {
  AndroidImportance,
  addNotificationResponseReceivedListener,
  dismissNotificationAsync,
  getPresentedNotificationsAsync,
  scheduleNotificationAsync,
  setNotificationCategoryAsync,
  setNotificationChannelAsync,
} from 'expo-notifications'
import { defineTask } from 'expo-task-manager'
import { followedFlights, type KeptNotice } from './base/followedFlights'
import { quietly } from './base/quietly'
import { device } from './device'

// A notice that is redrawn every minute must not ring every minute: it has a quiet channel of its own.
const CHANNEL = 'qz-followed-flights'
const RENEWAL = 'followed-flights'

/**
 * Runs before each notice, because the channel and the category have to exist when a notice names
 * them. Setting them again does no more than update them.
 */
async function prepare(unfollow: string) {
  await setNotificationChannelAsync(CHANNEL, { name: 'Followed flights', importance: AndroidImportance.LOW })
  await setNotificationCategoryAsync(CHANNEL, [
    { identifier: 'unfollow', buttonTitle: unfollow, options: { opensAppToForeground: false } },
    { identifier: 'silence', buttonTitle: '🔕', options: { opensAppToForeground: false } },
  ])
}

/**
 * The category tells these notices from others of the app.
 */
async function shownNotices() {
  const shown = (await getPresentedNotificationsAsync()).map(({ request }) => request)
  return shown.filter(({ content }) => content.categoryIdentifier === CHANNEL)
}

const followed = followedFlights({
  isLasting: true,
  // When the system cannot be asked, the notice counts as shown: a failed lookup is no sign that
  // someone has removed it.
  isShown: uuid =>
    shownNotices().then(
      shown => shown.some(({ identifier }) => identifier === uuid),
      () => true,
    ),
  show(uuid, { title, message }, unfollow, kept) {
    quietly(async () => {
      await prepare(unfollow)
      // The uuid is the identifier, so showing a flight again replaces its notice instead of
      // adding a second one.
      await scheduleNotificationAsync({
        identifier: uuid,
        content: {
          title,
          body: message,
          sound: false, // for systems without channels
          data: { ...kept },
          sticky: true,
          autoDismiss: false,
          categoryIdentifier: CHANNEL,
        },
        trigger: { channelId: CHANNEL },
      })
      // The interval is in minutes and a minimum: the system may take longer.
      await registerTaskAsync(RENEWAL, { minimumInterval: 15 })
    })
  },
  hide: uuid => quietly(() => dismissNotificationAsync(uuid)),
})

async function renew() {
  // Pairs of uuid and data become one object, with the data of each notice under its uuid.
  const kept = (await shownNotices()).map(({ identifier, content }) => [identifier, content.data])
  const count = await followed.renew(Object.fromEntries(kept) as Record<string, KeptNotice>)
  // At 0 the task is given up; the next `show` registers it again.
  if (count === 0) await unregisterTaskAsync(RENEWAL)
}

// Timers stand still in the background, and the notices outlive the app.
defineTask(RENEWAL, async () => {
  await quietly(renew)
  return BackgroundTaskResult.Success
})

if (device.os === 'android') {
  // Neither button brings the app to the front, so their presses are dealt with here, by uuid and
  // the name of the button.
  addNotificationResponseReceivedListener(({ notification, actionIdentifier }) =>
    followed.press(notification.request.identifier, actionIdentifier),
  )
  setTimeout(quietly, 10_000, renew) // the map comes first
}

export const { followNotice } = followed
