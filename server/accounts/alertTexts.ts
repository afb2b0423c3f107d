/*
 * Turns what happened to a flight into an alert that can be kept, and a kept alert into words.
 * makeAlert fixes the codes, the time and the passed limit at the moment of the event, but no
 * wording. tellAlert later adds title and body in the reader's language, for which it asks the
 * world about the flight again. noticeTitle then works on that result, because a device shows no
 * badge for the event. withPicture only completes the address of the picture.
 */
import type { AlertMessage, AlertParameters, EventType } from '@/contract/alerts'
import type { ServerSettings } from '../settings'
import { type Language, say, type TextKey } from '../texts/language'
import { clockText } from '../texts/localTime'
import { utcTime } from '../texts/utcTime'
import type { Airport, Flight, Ms, World } from '../world/types'

/** Something that happened to a flight; the three limits of a rule all count as "UPDATED". */
export type FlightEvent =
  | { type: Exclude<EventType, 'UPDATED'>; squawk?: number }
  | { type: 'UPDATED'; limit: 'minutes' | 'distance' | 'area' }

/** An alert as it is kept. Its words come when it is read, in the language of that moment. */
export interface StoredAlert extends Omit<AlertMessage, 'title' | 'body'> {
  /**
   * A title or body kept here wins over the derived one in tellAlert; makeAlert sets neither.
   */
  title?: string
  body?: string
  squawk?: string
}

export function makeAlert(
  flight: Flight,
  event: FlightEvent,
  at: Ms,
  limits: AlertParameters = {},
): StoredAlert {
  const { aircraft, fid, leg } = flight
  const photo = aircraft?.photos[0]?.file
  // Tells the three limits apart, both in the id and where the passed limit is stored below.
  const detail = event.type === 'UPDATED' ? `UPDATED-${event.limit}` : event.type
  // These events get an id without a time, so telling one again for the same flight gives the same
  // id. Others can recur and get the second added: for fid 42 that is a-42-LANDED, but
  // a-42-DIVERTED-1700000000 at 1700000000500 ms.
  const happensOnce = event.type === 'TAKEOFF' || event.type === 'LANDING' || event.type === 'LANDED'
  const alert: StoredAlert = {
    msgId: `a-${fid}-${detail}${happensOnce ? '' : `-${Math.floor(at / 1000)}`}`,
    event_type: event.type,
    event_target: leg.flightNumber ? 'FLIGHT_NUMBER' : 'REGISTRATION',
    event_timestamp: utcTime(at),
    alic: leg.airline?.icao,
    cs: leg.callsign,
    fnic: leg.flightNumber?.icao,
    fnia: leg.flightNumber?.iata,
    acr: aircraft?.registration,
    fid: String(fid),
    squawk: textOf('squawk' in event && event.squawk),
    minutes_to_destination: textOf(detail === 'UPDATED-minutes' && limits.minutesToDestination),
    distance_to_destination: textOf(detail === 'UPDATED-distance' && limits.distanceToDestination),
    image: photo && `/photo/${photo}`,
  }
  // The round trip drops the keys that are undefined, so the alert looks the same now as after it
  // was written to the accounts file and read back.
  return JSON.parse(JSON.stringify(alert))
}

/**
 * Zero and false give undefined as well, so the key vanishes from the alert instead of reading "0"
 * or "false".
 */
const textOf = (value: number | false | undefined) => (value ? String(value) : undefined)

/** What the inbox gets. It shows the event as a badge, so the title need not say it. */
export function tellAlert(world: World, alert: StoredAlert, language: Language): AlertMessage {
  return {
    ...alert,
    title: alert.title ?? alert.fnia ?? alert.cs ?? alert.acr ?? '',
    body: alert.body ?? detailText(world, alert, language) ?? '',
  }
}

/** The title that a device shows, which has no badges. */
export const noticeTitle = ({ title }: AlertMessage, alert: StoredAlert, language: Language) =>
  [title, eventText(alert, language)].filter(Boolean).join(' · ')

/**
 * UPDATED has no entry: eventText recognizes two of its limits by their numbers, and the fallback
 * there words the third, the area.
 */
const eventTexts: Partial<Record<StoredAlert['event_type'], TextKey>> = {
  TAKEOFF: 'Takeoff',
  DIVERTED: 'diverted',
  LANDING: 'approaching',
  LANDED: 'landed',
  FIR_CHANGED: 'firChanged',
  SQUAWK_CHANGED: 'squawkChange',
  DEPARTURE_TIME_CHANGE: 'departureChanged',
  ARRIVAL_TIME_CHANGE: 'arrivalChanged',
}

/**
 * The stored numbers decide before the type does. This works because makeAlert keeps minutes or
 * distance only when that very limit was passed.
 */
function eventText(alert: StoredAlert, language: Language) {
  const { distance_to_destination: distance, minutes_to_destination: minutes } = alert
  if (minutes) return say(language, 'xMinAway', { value: minutes })
  if (distance) return say(language, 'xDistanceAway', { value: distance, unit: 'NM' })
  return say(language, eventTexts[alert.event_type] ?? 'enteredArea')
}

/** What is new, else where the flight goes. */
function detailText(world: World, alert: StoredAlert, language: Language) {
  // The id is kept as text. A flight that the world does not know leaves the body empty, while the
  // title still comes from the alert itself.
  const flight = world.flight(Number(alert.fid))
  if (!flight) return undefined
  // Times and positions are asked for the moment of the event, not of the reading.
  const at = Date.parse(alert.event_timestamp)
  const { destination, origin } = flight.leg
  // Without an estimate there is no sentence, rather than one with an empty time.
  const time = (key: TextKey, time: Ms | undefined, airport: Airport | undefined) =>
    time === undefined ? undefined : `${say(language, key)} ${clockText(time, airport?.zone)}`
  switch (alert.event_type) {
    case 'DIVERTED':
      return flight.diversion && say(language, 'divertingTo', { destination: flight.diversion.name })
    case 'FIR_CHANGED': {
      const position = world.position(flight, at)
      const region = position && world.nearestRegion(position)
      return region && `${region.name} (${region.code})`
    }
    case 'SQUAWK_CHANGED':
      return say(language, 'emergencySquawk', { code: alert.squawk })
    case 'DEPARTURE_TIME_CHANGE':
      return time('estimatedDeparture', world.times(flight, at).estimatedDeparture, origin)
    case 'ARRIVAL_TIME_CHANGE':
      return time('estimatedArrival', world.times(flight, at).estimatedArrival, destination)
    default:
      // With only one known airport its city stands alone; with neither the body stays empty.
      return origin && destination
        ? say(language, 'routeLabel', { origin: origin.city, destination: destination.city })
        : (destination ?? origin)?.city
  }
}

/** As a device gets it: with the full address of the picture. */
export const withPicture = (alert: AlertMessage, { content }: ServerSettings) =>
  alert.image?.startsWith('/') ? { ...alert, image: content + alert.image } : alert
