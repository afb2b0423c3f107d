/*
 * Makes up the weather reports from the clock and the world's seed, without storing anything. The
 * same moment and seed therefore give the same reports again. Flight restrictions are laid around
 * the current UTC day, and `closedAreas` turns their shapes into outlines for the tile pictures.
 * Lightning first looks for the rainiest point of each storm area and then scatters strikes around
 * it.
 */
import type { Position } from '@/contract/values'
import type { Limit, RestrictionReport, StrikeReport, Volcano } from '@/contract/weather'
import { utcTime } from '../texts/utcTime'
import { share } from '../world/hash'
import type { Ms, Place, World } from '../world/types'

const minute = 60_000
const hour = 60 * minute
const feet = (value: number): Limit => ({ value, units: 'FT' })

/** A square of so many degrees around a place. */
function area({ lat, lon }: Place, size: number): RestrictionReport['geometry'] {
  // Positions are written longitude first, the other way round than in `Place`. `size` is half the
  // side: 0.15 gives a square 0.3 degrees wide and high.
  const corner = (east: number, north: number): Position => [
    round(lon + east * size),
    round(lat + north * size),
  ]
  // The first corner is repeated at the end because GeoJSON wants closed rings.
  const ring = [corner(-1, -1), corner(1, -1), corner(1, 1), corner(-1, 1), corner(-1, -1)]
  return { type: 'MultiPolygon', coordinates: [[ring]] }
}

const round = (degrees: number) => Math.round(degrees * 1000) / 1000

/** Outlines of the areas that are closed to flights. */
export const closedAreas = (now: Ms): Place[][] =>
  flightRestrictions(now).flatMap(({ geometry }) =>
    geometry ? [geometry.coordinates[0]![0]!.map(([lon, lat]) => ({ lat, lon }))] : [],
  )

/** Areas over the United States that are closed to flights for a while. */
export function flightRestrictions(now: Ms): RestrictionReport[] {
  // Start of the current UTC day. Everything below hangs on it, so the notices change at midnight
  // UTC and not between two calls on one day.
  const today = Math.floor(now / (24 * hour)) * 24 * hour
  // The validity runs from 18:00 of the day before to 06:00 of the day after, so a notice is in
  // force at whatever time of the day it is asked for.
  const notice = (number: number, center: string, place: string, reason: string) => ({
    id: `5-${number}`,
    name: `FDC 5/${number}`,
    type: reason,
    text: `FDC 5/${number} ${center} ${place.toUpperCase()}..AIRSPACE ${place.toUpperCase()}..TEMPORARY FLIGHT RESTRICTIONS`,
    valid_begin: utcTime(today - 6 * hour),
    valid_end: utcTime(today + 30 * hour),
  })
  // The entries differ in their optional fields on purpose of the type: the third has no issue
  // time and no altitude, the last has no geometry, and `closedAreas` leaves that one out.
  return [
    {
      ...notice(1042, 'ZNY', 'New York, NY', 'SECURITY'),
      issueTime: utcTime(today - 16 * hour),
      altitude: { min: feet(0), max: feet(3000) },
      geometry: area({ lat: 40.75, lon: -73.95 }, 0.15),
    },
    {
      ...notice(1187, 'ZDC', 'Washington, DC', 'SECURITY'),
      issueTime: utcTime(today - 40 * hour),
      modified: utcTime(today - 4 * hour),
      comment: 'Flights with a clearance may pass.',
      altitude: { min: feet(0), max: feet(18_000) },
      geometry: area({ lat: 38.86, lon: -77.04 }, 0.4),
    },
    {
      ...notice(1203, 'ZLA', 'San Bernardino, CA', 'HAZARDS'),
      geometry: area({ lat: 34.2, lon: -117.3 }, 0.2),
    },
    { ...notice(1219, 'ZMA', 'Miami, FL', 'SPECIAL EVENT'), issueTime: utcTime(today - 3 * hour) },
  ]
}

interface Area {
  south: number
  west: number
  height: number
  width: number
}

/** The two parts of the world where the app shows weather first. */
const stormAreas: Area[] = [
  { south: 45, west: -11, height: 9, width: 13 },
  { south: 30, west: -100, height: 14, width: 24 },
]

/** Thunderstorms stand where it rains most. */
function stormCenter(world: World, { height, south, west, width }: Area, at: Ms): Place {
  // A grid of 12 by 12 points. Dividing by 11 puts the first and last ones on the edges: index 0
  // is the south-west corner, index 143 the north-east one.
  const places = Array.from({ length: 144 }, (_, index) => ({
    lat: south + (Math.floor(index / 12) / 11) * height,
    lon: west + ((index % 12) / 11) * width,
  }))
  // With equal rain `indexOf` takes the first point, so an area that is dry throughout has its
  // storm in the south-west corner.
  const rain = places.map(place => world.weather.at(place, at).rain)
  return places[rain.indexOf(Math.max(...rain))]!
}

/** Strikes of the last 10 minutes, 20 in each storm. */
export function lightning(world: World, now: Ms): StrikeReport[] {
  const seconds = Math.floor(now / 1000)
  return stormAreas.flatMap((storm, index) => {
    // The time is rounded down to 10 minutes, so calls within the same 10 minutes look at the same
    // rain and get the same centre.
    const center = stormCenter(world, storm, Math.floor(now / (10 * minute)) * 10 * minute)
    // A new strike every half minute keeps its place and time until it is too old.
    return Array.from({ length: 20 }, (_, age): StrikeReport => {
      // Number of the half minute since the epoch. Age 0 is the current one, age 19 lies nine and
      // a half minutes before it.
      const strike = Math.floor(seconds / 30) - age
      // Area, strike number and a word pick the value, so a strike gets the same values at the
      // next call, and its properties do not depend on each other.
      const chance = (what: string) => share(world.seed, 'lightning', index, strike, what)
      const isPositive = chance('sign') < 0.2
      // Rounds to three decimals and replaces a zero: 0.0004 becomes 0 and then 0.001, so no
      // coordinate is exactly 0.
      const place = (degrees: number) => Math.round(degrees * 1000) / 1000 || 0.001
      return {
        coordinates: [
          place(center.lon + (chance('east') - 0.5) * 2.2),
          place(center.lat + (chance('north') - 0.5) * 1.3),
        ],
        intensity: Math.round((isPositive ? 20 + chance('force') * 60 : -5 - chance('force') * 30) * 10) / 10,
        multiplicity: 1 + Math.floor(chance('repeats') * 4),
        type: chance('kind') < 0.7 ? 'cloud-to-ground' : 'intra-cloud',
        time: utcTime(strike * 30_000),
      }
    })
  })
}

/**
 * Takes latitude before longitude but stores them the other way round: Etna becomes [14.99,
 * 37.75].
 */
const volcano = (name: string, lat: number, lon: number, metres: number): { volcano: Volcano } => ({
  volcano: { name, coordinates: [lon, lat], summit_elevation: { value: metres, units: 'm' } },
})

/** One eruption can be reported twice. */
export const volcanoes = [
  volcano('Etna', 37.75, 14.99, 3357),
  volcano('Popocatepetl', 19.02, -98.62, 5426),
  volcano('Kilauea', 19.42, -155.29, 1222),
  volcano('Sakurajima', 31.58, 130.66, 1117),
  volcano('Fuego', 14.47, -90.88, 3763),
  volcano('Etna', 37.75, 14.99, 3357),
]
