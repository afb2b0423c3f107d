/*
 * Answers requests for an airport's details, its traffic statistics and the runways within a part
 * of the map. Details join the fixed data of the airport with its weather, runway use and time
 * zone at the moment of the request. Statistics are projected from the daily timetable, with a
 * day's cancellations taken off in the count per day. The first two routes answer an empty object
 * for an unknown airport, while the runway route goes through all airports and limits its answer.
 */
import dayjs from 'dayjs'
import type {
  AirportDetails,
  AirportMovements,
  AirportStatistics,
  NearbyAirport,
  RunwayRecord,
  RunwayShare,
} from '@/contract/airports'
import { number, wholeNumber, withDefault } from '../http/input'
import { route } from '../http/route'
import { zoneAt } from '../texts/localTime'
import { placeAway } from '../world/sphere'
import type { Airport, Ms, World } from '../world/types'
import type { Conditions } from '../world/weather'
import { airportTypes } from './records/airportRow'
import { tally } from './tally'

const day = 86_400_000

/** What the records of some airports lack, as those of real ones do. */
const missingKeys: Record<string, string> = { EGTC: 'runways', LPMA: 'nearest', OMDB: 'tzns' }

/**
 * The result is partial because one key may be taken out at the end, even one that the contract
 * requires.
 */
function airportDetails(world: World, airport: Airport, now: Ms): Partial<AirportDetails> {
  const zone = zoneAt(airport.zone, now)
  const weather = world.weather.at(airport, now)
  const runways = world.runwayUse(airport, now)
  const details: AirportDetails = {
    icao: airport.icao,
    iata: airport.iata,
    name: airport.name,
    fullName: airport.fullName,
    country_code: airport.country,
    apttype: airportTypes[airport.size],
    lat: airport.lat,
    lon: airport.lon,
    tz: zone.hours,
    tzns: zone.short,
    elevation: airport.elevation,
    temp: Math.round(weather.temperature),
    dewp: Math.round(weather.dewPoint),
    qnh: Math.round(weather.pressure),
    visib: Math.round(weather.visibility * 10) / 10,
    wspd: Math.round(weather.wind.speed),
    wdir: weather.wind.speed < 4 ? 'VRB' : weather.wind.direction,
    fltcat: flightCategory(weather),
    cbase: weather.cloudBase,
    iconweather: weather.rain > 0.05 ? 'rain' : weather.cloud > 0.5 ? 'cloudy' : 'clear',
    runways: {
      takeoff: runways.takeOff.map(
        (use): RunwayShare => ({
          runway: use.runway,
          takeoffs_percent_last_3hours: use.percent,
        }),
      ),
      landing: runways.landing.map(
        (use): RunwayShare => ({
          runway: use.runway,
          landings_percent_last_3hours: use.percent,
        }),
      ),
    },
    nearest: nearest(world, airport, 6),
  }
  // For an airport without an entry the lookup gives undefined, which equals no key, so its
  // details stay complete.
  return Object.fromEntries(Object.entries(details).filter(([key]) => key !== missingKeys[airport.icao]))
}

/** How well pilots see, by sight (miles) and cloud base (feet). */
function flightCategory({
  cloudBase = Number.POSITIVE_INFINITY,
  visibility,
}: Conditions): AirportDetails['fltcat'] {
  // The worse of sight and cloud base decides, so the strictest limits have to be tested first.
  // Ten miles of sight under clouds at 800 feet give IFR. A missing cloud base counts as
  // infinitely high and leaves the decision to the sight.
  if (visibility < 1 || cloudBase < 500) return 'LIFR'
  if (visibility < 3 || cloudBase < 1000) return 'IFR'
  // These limits are inclusive, unlike those above: exactly 5 miles or 3,000 feet is still MVFR.
  return visibility <= 5 || cloudBase <= 3000 ? 'MVFR' : 'VFR'
}

/**
 * Asks for one airport more than needed, since the place itself can be among the nearest. The
 * slice keeps the number right if it was not.
 */
const nearest = (world: World, place: Airport, count: number) =>
  world
    .nearestAirports(place, count + 1)
    .filter(({ airport }) => airport.icao !== place.icao)
    .slice(0, count)
    .map(
      ({ airport, meters }): NearbyAirport => ({
        icao: airport.icao,
        iata: airport.iata,
        name: airport.name,
        fullName: airport.fullName,
        country: airport.country,
        distance: Math.round(meters),
      }),
    )

function airportStatistics(world: World, airport: Airport, now: Ms, period: number): AirportStatistics {
  // Takes the far end of each leg, seen from this airport. Legs whose far end is unknown are left
  // out here, though the count per day still includes them.
  const others = world
    .legs({ airport: airport.icao })
    .map(({ destination, origin }) => (origin?.icao === airport.icao ? destination : origin))
    .filter(other => other !== undefined)
  // The period only scales the counts per airport: 3 legs to one place over 365 days give 1,095.
  // The count per day covers 30 days whatever the period is.
  return {
    airports: tally(others).map(
      ([other, count]): AirportMovements => ({
        icao: other.icao,
        iata: other.iata,
        name: other.name,
        fullName: other.fullName,
        country: other.country,
        count: count * period,
      }),
    ),
    flightsPerDay: flightsPerDay(world, airport, now),
  }
}

/** "Mon 2025-Jan-06" to the number of movements, latest day first. */
function flightsPerDay(world: World, airport: Airport, now: Ms) {
  const legs = world.legs({ airport: airport.icao })
  // Every leg is flown once a day, except some of those known from the timetable only.
  const uncertain = legs.filter(({ kind }) => kind === 'schedule')
  // Days are whole numbers since 1970 in UTC, so going back a day is a plain subtraction.
  const today = Math.floor(now / day)
  const days = Array.from({ length: 30 }, (_, age) => today - age)
  // A flight's number is made of day and leg: day 20,000 and leg 42 give 20,000,000,042. Leg
  // numbers must stay below a million, or they would run into the next day. A flight that isn't
  // found counts as not canceled.
  const canceled = (date: number) =>
    uncertain.filter(leg => world.flight(date * 1_000_000 + leg.number)?.canceled).length
  // Needs the utc plugin of dayjs to be registered before the first request.
  const key = (date: number) => dayjs.utc(date * day).format('ddd YYYY-MMM-DD')
  // The order of insertion is the order of the answer, as none of these keys looks like an
  // integer.
  return Object.fromEntries(days.map(date => [key(date), legs.length - canceled(date)]))
}

/**
 * Ranks for sorting, so that large airports come first.
 */
const sizes = { l: 0, m: 1, s: 2 }

/**
 * Gives one row for each runway end. A name such as "09L" gives course 90, because parseInt stops
 * at the letter.
 */
const runwayRows = ({ icao, runways }: Airport) =>
  runways.map((end): RunwayRecord => {
    // Goes back from this end against its heading to find the other point of the row. The sum
    // isn't brought below 360: a heading of 270 is passed as 450.
    const start = placeAway(end, end.heading + 180, 10)
    return {
      airport: icao,
      runway: end.name,
      lat: end.lat,
      lon: end.lon,
      endLat: start.lat,
      endLon: start.lon,
      // Runways are named after their magnetic direction.
      course: Number.parseInt(end.name, 10) * 10,
      course_real: end.heading,
    }
  })

export const airportRoutes = [
  route({
    method: 'GET',
    host: 'site',
    path: '/data/airports/info/:icao',
    answer({ now, path, world }) {
      const airport = world.airport(path.icao)
      return airport ? airportDetails(world, airport, now) : {}
    },
  }),
  route({
    method: 'GET',
    host: 'site',
    path: '/data/airports/statistics/:icao',
    query: { lastPeriod: withDefault(wholeNumber, 365) },
    answer({ now, path, query, world }) {
      const airport = world.airport(path.icao)
      // A period of zero or less is raised to 1, as it would otherwise make the counts zero or
      // negative.
      return airport ? airportStatistics(world, airport, now, Math.max(1, query.lastPeriod)) : {}
    },
  }),
  route({
    method: ['GET', 'POST'],
    host: 'data',
    path: '/runways',
    paramsInBody: true,
    query: { minY: number, maxY: number, minX: number, maxX: number },
    // The filter makes a new array, so sorting leaves the world's own list as it is. The limit of
    // 200 counts runway ends rather than airports, and as it comes after sorting, the smaller
    // airports are the first to be cut.
    answer: ({ query: { maxX, maxY, minX, minY }, world }) =>
      world.airports
        .filter(({ lat, lon }) => {
          // If minX is greater than maxX, the box crosses the 180th meridian. From 170 to -170,
          // both 175 and -175 lie inside, and 0 doesn't.
          const isBetween = minX <= maxX ? lon >= minX && lon <= maxX : lon >= minX || lon <= maxX
          return isBetween && lat >= minY && lat <= maxY
        })
        .sort((a, b) => sizes[a.size] - sizes[b.size])
        .flatMap(runwayRows)
        .slice(0, 200),
  }),
]
