/*
 * Looks for the airport nearest to the user and posts a welcome unless that airport was already
 * announced and seen within the last day. The check ends early without a position or an airport in
 * range, and then leaves the stored values untouched.
 */
import { getAirports } from '@/api/reference/airports'
import { getCurrentPosition } from '@/core/position'
import { distance } from '@/geo/region'
import { t } from '@/i18n/i18n'
import type { PositionFix } from '@/platform/capabilities'
import { device } from '@/platform/device'
import { notifications } from '@/platform/notifications'
import { storage } from '@/platform/storage'
import { notificationChannel } from './notificationHandler'

const RADIUS = 10 // kilometres
const DAY = 86_400 // seconds

const announcedKey = 'airports-near-notification'
const timeKey = 'airports-near-notification-time'

async function nearestAirport({ coords: { latitude, longitude } }: PositionFix) {
  const airports = (await getAirports()) ?? []
  let nearest: { icao: string; name: string } | undefined
  // Serves as both the limit and the best distance so far. Exactly 10 km still counts, and of two
  // equally near airports the later one wins.
  let shortest = RADIUS
  for (const [icao, , name, airportLatitude, airportLongitude] of airports) {
    const away = distance(latitude, longitude, airportLatitude, airportLongitude, 'K')
    if (away > shortest) continue
    nearest = { icao, name }
    shortest = away
  }
  return nearest
}

async function findPosition() {
  try {
    return await getCurrentPosition({
      accuracy: device.os === 'ios' ? 'best' : 'high',
      enableHighAccuracy: true,
      distanceFilter: 0,
      forceRequestLocation: false,
      showLocationDialog: false,
    })
  } catch {
    return undefined // the next check tries again
  }
}

/** Welcomes the user at an airport. One that was left for less than a day is not announced again. */
export async function nearAirportNotification() {
  const position = await findPosition()
  const airport = position && (await nearestAirport(position))
  if (!airport) return

  const now = Math.floor(Date.now() / 1000)
  const announced = await storage.getItem(announcedKey)
  // Without a stored time the test for lastTime > 0 fails, so only a different airport counts as
  // new.
  const lastTime = Number(await storage.getItem(timeKey))
  const isNew = airport.icao !== announced || (lastTime > 0 && now - lastTime > DAY)
  // Written even when nothing is posted, so the day counts from the last sighting and not from the
  // last welcome.
  await storage.multiSet([
    [announcedKey, airport.icao],
    [timeKey, String(now)],
  ])
  if (!isNew) return
  notifications.post({
    channelId: notificationChannel,
    title: `${t('welcomeTo')} ${airport.name}`,
    message: t('checkDepAndArrInfo'),
    userInfo: { airport: airport.icao },
  })
}
