/*
 * Writes METAR and TAF reports for an airport out of the simulated weather. The route works out
 * when the latest reports were due and has the text for each of those moments built from the
 * weather at that time, not at the time of the request. Both kinds of report share the part on
 * wind, sight, rain and clouds. Since issue times are rounded down, requests between two issues
 * get reports with the same times.
 */
import dayjs from 'dayjs'
import type { MetarTafAnswer, WeatherReport } from '@/contract/airports'
import { route } from '../http/route'
import { share } from '../world/hash'
import type { Airport, Ms, World } from '../world/types'

const minute = 60_000
const two = (value: number) => String(value).padStart(2, '0')
const three = (value: number) => String(value).padStart(3, '0')

/** Report time: day and time in UTC, "061150Z". */
function stamp(at: Ms) {
  // The closing Z is left to the callers, because the forecast also cuts this text down to day and
  // hour.
  const date = new Date(at)
  return two(date.getUTCDate()) + two(date.getUTCHours()) + two(date.getUTCMinutes())
}

/** "06 Jan 11:50 UTC" */
const shownTime = (at: Ms) => dayjs.utc(at).format('DD MMM HH:mm [UTC]')

/** American reports give miles and inches, all others metres and hectopascals. */
const usesMiles = ({ country }: Airport) => country === 'us' || country === 'ca'

/** Wind, sight, weather and clouds, as both kinds of report write them. */
function conditions(world: World, airport: Airport, at: Ms) {
  const { cloud, cloudBase = 12_000, rain, temperature, visibility, wind } = world.weather.at(airport, at)
  // Rounds to tens and writes north as 360: 87 degrees gives "090", while 3 degrees rounds to 0
  // and gives "360". Below 4 knots the direction counts as variable.
  const direction = wind.speed < 4 ? 'VRB' : three(Math.round(wind.direction / 10) * 10 || 360)
  // Turns miles into metres in steps of 100: 3 miles are 4827 metres and give 4800. From 6.2 miles
  // on, 9999 stands for good sight.
  const metres = visibility >= 6.2 ? 9999 : Math.round((visibility * 1609) / 100) * 100
  const sight = usesMiles(airport)
    ? `${Math.max(1, Math.round(visibility))}SM`
    : String(metres).padStart(4, '0')
  // Light rain gets a minus, heavy rain a plus and anything between no sign. The sign only shows
  // if the next line finds enough rain to report.
  const strength = rain < 0.3 ? '-' : rain > 0.7 ? '+' : ''
  const falling = rain > 0.05 ? ` ${strength}${temperature < 0 ? 'SN' : 'RA'}` : ''
  const cover = cloud > 0.85 ? 'OVC' : cloud > 0.55 ? 'BKN' : cloud > 0.3 ? 'SCT' : 'FEW'
  // The base is written in hundreds of feet: 2,400 gives "024", and a missing base counts as
  // 12,000 and gives "120".
  const clouds = cloud < 0.1 ? 'NSC' : cover + three(Math.max(1, Math.round(cloudBase / 100)))
  return `${wind.speed < 1 ? '00000' : direction + two(Math.round(wind.speed))}KT ${sight}${falling} ${clouds}`
}

/**
 * The sign is taken from the rounded value, so -0.4 gives "00" and not "M00", while -3.2 gives
 * "M03".
 */
const degrees = (celsius: number) => (Math.round(celsius) < 0 ? 'M' : '') + two(Math.abs(Math.round(celsius)))

function metar(world: World, airport: Airport, at: Ms): WeatherReport {
  const { dewPoint, pressure, temperature } = world.weather.at(airport, at)
  // A pressure of 1013 hectopascals gives "A2991", which is hundredths of an inch, or "Q1013".
  const level = usesMiles(airport)
    ? `A${Math.round(pressure * 2.953)}`
    : `Q${String(Math.round(pressure)).padStart(4, '0')}`
  const air = `${degrees(temperature)}/${degrees(dewPoint)} ${level}`
  return {
    time: shownTime(at),
    message: `${airport.icao} ${stamp(at)}Z ${conditions(world, airport, at)} ${air}`,
  }
}

/** A forecast for 30 hours, with one change on the way. */
function taf(world: World, airport: Airport, at: Ms): WeatherReport {
  // Counts from the next full hour and keeps day and hour only. For a forecast issued on the 6th
  // at 11:00, hour(0) is "0611" and hour(30) is "0717".
  const hour = (hours: number) =>
    stamp(Math.ceil(at / (60 * minute)) * 60 * minute + hours * 60 * minute).slice(0, 4)
  // Nine hours on is the middle of the change announced for hours 8 to 10.
  const later = conditions(world, airport, at + 9 * 60 * minute)
  return {
    time: shownTime(at),
    message: `TAF ${airport.icao} ${stamp(at)}Z ${hour(0)}/${hour(30)} ${conditions(world, airport, at)} BECMG ${hour(8)}/${hour(10)} ${later}`,
  }
}

export const airportWeatherRoutes = [
  route({
    method: 'GET',
    host: 'site',
    path: '/data/airports/last-metar-taf/:icao',
    answer({ now, path, world }): MetarTafAnswer {
      const airport = world.airport(path.icao)
      if (!airport) return {}
      // About a tenth of the airports that are not large have no reports. The time plays no part
      // in the choice, so an airport doesn't switch between having reports and having none.
      if (airport.size !== 'l' && share(world.seed, 'no reports', airport.icao) < 0.1)
        return { metar: [], taf: [] }
      // Reports come at 20 and 50 minutes past the hour, forecasts every 6 hours.
      const latest = Math.floor((now - 20 * minute) / (30 * minute)) * 30 * minute + 20 * minute
      // Issue times are 05:00, 11:00, 17:00 and 23:00 UTC. At 12:10, taking off 5 hours gives
      // 07:10, which rounds down to 06:00 and leads back to 11:00.
      const forecast = Math.floor((now - 300 * minute) / (360 * minute)) * 360 * minute + 300 * minute
      // Newest first: at 12:10 the reports are those of 11:50, 11:20 and 10:50.
      return {
        metar: [0, 1, 2].map(age => metar(world, airport, latest - age * 30 * minute)),
        taf: [taf(world, airport, forecast)],
      }
    },
  }),
]
