import type { AlertMessage, AlertParameters, EventType } from '@/contract/alerts'
import type { ServerSettings } from '../settings'
import { clockText } from '../texts/localTime'
import { utcTime } from '../texts/utcTime'
import type { Airport, Flight, Ms, World } from '../world/types'

/** Something that happened to a flight; the three limits of a rule all count as "UPDATED". */
export type FlightEvent =
  | { type: Exclude<EventType, 'UPDATED'>; squawk?: number }
  | { type: 'UPDATED'; limit: 'minutes' | 'distance' | 'area' }

const squawkMeanings: Record<number, string> = {
  7500: 'unlawful interference',
  7600: 'lost radio contact',
  7700: 'general emergency',
}

interface Words {
  title: string
  body: string
}

/** The app tells the three limits apart by the words "region" and "minutes" in the body. */
function wordsOf(world: World, flight: Flight, event: FlightEvent, at: Ms, limits: AlertParameters): Words {
  const { callsign, destination, flightNumber, origin } = flight.leg
  const name = flightNumber?.iata ?? callsign ?? flight.aircraft?.registration ?? 'The flight'
  const to = destination?.name ?? 'its destination'
  const clock = (time: Ms | undefined, airport: Airport | undefined) =>
    time === undefined ? 'a new time' : clockText(time, airport?.zone)
  const times = world.times(flight, at)
  switch (event.type) {
    case 'TAKEOFF':
      return {
        title: `${name} has taken off`,
        body: `${name} took off from ${origin?.name ?? 'its origin'}.`,
      }
    case 'DIVERTED':
      return {
        title: `${name} is diverting`,
        body: `${name} is diverting to ${flight.diversion?.name ?? 'another airport'}.`,
      }
    case 'LANDING':
      return { title: `${name} is about to land`, body: `${name} lands at ${to} in 10 minutes.` }
    case 'LANDED':
      return { title: `${name} has landed`, body: `${name} landed at ${flight.diversion?.name ?? to}.` }
    case 'FIR_CHANGED': {
      const position = world.position(flight, at)
      const region = position && world.nearestRegion(position)
      return {
        title: `${name} has changed airspace`,
        body: `${name} is now in ${region ? `${region.name} (${region.code})` : 'another airspace'}.`,
      }
    }
    case 'SQUAWK_CHANGED': {
      const squawk = event.squawk ?? 7700
      return {
        title: `${name} is squawking ${squawk}`,
        body: `${name} reports ${squawk}: ${squawkMeanings[squawk] ?? 'a new code'}.`,
      }
    }
    case 'DEPARTURE_TIME_CHANGE':
      return {
        title: `New departure time for ${name}`,
        body: `${name} is expected to depart at ${clock(times.estimatedDeparture, origin)}.`,
      }
    case 'ARRIVAL_TIME_CHANGE':
      return {
        title: `New arrival time for ${name}`,
        body: `${name} is expected to arrive at ${clock(times.estimatedArrival, destination)}.`,
      }
    default:
      return limitWords(event.limit, name, to, limits)
  }
}

function limitWords(
  limit: 'minutes' | 'distance' | 'area',
  name: string,
  to: string,
  limits: AlertParameters,
): Words {
  if (limit === 'area')
    return { title: `${name} is in your area`, body: `${name} has entered the region you chose.` }
  if (limit === 'minutes')
    return {
      title: `${name} arrives soon`,
      body: `${name} is ${limits.minutesToDestination} minutes away from ${to}.`,
    }
  return { title: `${name} is close`, body: `${name} is ${limits.distanceToDestination} NM away from ${to}.` }
}

/** What the user's devices and inbox get. */
export function makeAlert(
  world: World,
  flight: Flight,
  event: FlightEvent,
  at: Ms,
  limits: AlertParameters = {},
): AlertMessage {
  const { aircraft, fid, leg } = flight
  const photo = aircraft?.photos[0]?.file
  const detail = event.type === 'UPDATED' ? `UPDATED-${event.limit}` : event.type
  const happensOnce = event.type === 'TAKEOFF' || event.type === 'LANDING' || event.type === 'LANDED'
  const alert: AlertMessage = {
    msgId: `a-${fid}-${detail}${happensOnce ? '' : `-${Math.floor(at / 1000)}`}`,
    ...wordsOf(world, flight, event, at, limits),
    event_type: event.type,
    event_target: leg.flightNumber ? 'FLIGHT_NUMBER' : 'REGISTRATION',
    event_timestamp: utcTime(at),
    alic: leg.airline?.icao,
    cs: leg.callsign,
    fnic: leg.flightNumber?.icao,
    fnia: leg.flightNumber?.iata,
    acr: aircraft?.registration,
    fid: String(fid),
    minutes_to_destination: textOf(detail === 'UPDATED-minutes' && limits.minutesToDestination),
    distance_to_destination: textOf(detail === 'UPDATED-distance' && limits.distanceToDestination),
    image: photo && `/photo/${photo}`,
  }
  return JSON.parse(JSON.stringify(alert))
}

const textOf = (value: number | false | undefined) => (value ? String(value) : undefined)

/** As a device gets it: with the full address of the picture. */
export const withPicture = (alert: AlertMessage, { content }: ServerSettings) =>
  alert.image?.startsWith('/') ? { ...alert, image: content + alert.image } : alert
