/*
 * Answers the site's questions about weather: credentials for the tiles, times of the map layers,
 * and reports. The handlers hold no state; what they return follows from the clock `now`, the
 * world and fixed tables. The credentials given out here are the ones that `isValidAccess` later
 * checks for the tiles.
 */
import type { LightningAnswer, RestrictionsAnswer, VolcanoesAnswer, WeatherProduct } from '@/contract/weather'
import { optional, text } from '../http/input'
import { route } from '../http/route'
import { utcTime } from '../texts/utcTime'
import type { Ms } from '../world/types'
import { weatherCredentials } from './weatherAccess'
import { flightRestrictions, lightning, volcanoes } from './weatherReports'

const minute = 60_000
const hour = 60 * minute

interface Product {
  /** Time from one product to the next. */
  every: Ms
  /** Number of forecasts, 3 hours apart; none = the layer has one state. */
  forecasts?: number
}

const products = new Map<string, Product>([
  ['C09-0x0316-0', { every: hour, forecasts: 1 }],
  ['gfs-preciprate-inph-surface', { every: 6 * hour, forecasts: 5 }],
  ['C09-0x0374-0', { every: 15 * minute }],
  ['north-american-radar', { every: 2 * minute }],
  ['gfs-halfdeg-windvector-1kft-msl', { every: 6 * hour, forecasts: 5 }],
  ['sigwx-high', { every: 6 * hour, forecasts: 2 }],
  ['wafs-hires-turbulence-fl100', { every: 6 * hour, forecasts: 5 }],
  ['wafs-hires-icing-fl100', { every: 6 * hour, forecasts: 5 }],
])
/**
 * Codes missing from the table count as one state a day, without forecasts.
 */
const once: Product = { every: 24 * hour }

function metadata(code: string, now: Ms): WeatherProduct[] {
  const { every, forecasts } = products.get(code) ?? once
  // Rounds down to a multiple of the period counted from the epoch, so the answer stays the same
  // until the next product is due: with 6 hours, 14:20 UTC gives 12:00. Forecast times run from
  // the latest down to this one; 5 forecasts give 00:00 of the next day, 21:00, 18:00, 15:00 and
  // 12:00.
  const time = Math.floor(now / every) * every
  return [
    {
      time: utcTime(time),
      created: utcTime(time - 3 * minute),
      valid_times: forecasts
        ? Array.from({ length: forecasts }, (_, index) => utcTime(time + (forecasts - 1 - index) * 3 * hour))
        : undefined,
    },
  ]
}

export const weatherRoutes = [
  route({
    method: 'GET',
    host: 'site',
    path: '/weather/credentials',
    answer: ({ now, world }) => weatherCredentials(world.seed, now),
  }),
  route({
    method: 'GET',
    host: 'site',
    path: '/weather/meta/:code/:style',
    answer: ({ now, path }) => metadata(path.code, now),
  }),
  route({
    method: 'GET',
    host: 'site',
    path: '/weather/reports/tfr/all.json',
    answer: ({ now }): RestrictionsAnswer => ({ tfrs: { data: flightRestrictions(now) } }),
  }),
  route({
    method: 'GET',
    host: 'site',
    path: '/weather/reports/lightning/region.json',
    query: { time_start: optional(text) },
    answer({ now, query, world }): LightningAnswer {
      // Without a start time 0 lets every strike through. An unreadable time gives NaN, which no
      // comparison passes, so the list is empty.
      const from = query.time_start ? Date.parse(query.time_start) : 0
      return { lightning: { data: lightning(world, now).filter(({ time }) => Date.parse(time) >= from) } }
    },
  }),
  route({
    method: 'GET',
    host: 'site',
    path: '/weather/reports/volcanic_eruption/all.json',
    answer: (): VolcanoesAnswer => ({ volcanic_eruptions: { data: volcanoes } }),
  }),
]
