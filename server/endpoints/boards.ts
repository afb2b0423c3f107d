/*
 * Answers the paged flight lists of an airport or airline and the short live board of an airport.
 * A paged request goes through `board`, which takes flights before or after a point of the
 * timetable and lists them latest first. The live board looks up arrivals and departures around
 * now and lets `liveRows` pick the nearest ones, earliest first. Both build their rows with
 * `flightRow`, and an airport or airline that the world does not know gets an empty record.
 */
import type { BoardAnswer, LiveBoardAnswer, LiveBoardRow } from '@/contract/flightLists'
import { count, oneOf, optional, wholeNumber, withDefault } from '../http/input'
import { route } from '../http/route'
import type { Asked } from '../texts/asked'
import type { Airport, BoardOrder, Flight, FlightQuery, Ms } from '../world/types'
import { flightRow } from './records/flightRow'
import { flightsAfter, flightsBefore } from './timetable'

const minute = 60_000

interface Page {
  limit: number
  futureLimit: number
  /** Ordering time of the last known row, seconds: the rows after or before it are asked for. */
  min?: number
  max?: number
}

/**
 * Without `min` and `max` this is the first page, with flights on both sides of now. `min` alone
 * loads only later flights, `max` alone only earlier ones.
 */
function board(asked: Asked, query: FlightQuery, order: BoardOrder, page: Page): BoardAnswer {
  const { now, world } = asked
  const timetable = { world, query, order, now }
  const seconds = Math.floor(now / 1000)
  const earlier =
    page.min === undefined ? flightsBefore(timetable, page.max ?? seconds + 1, page.limit) : undefined
  // `futureLimit` counts only on the first page, where past and future have limits of their own; a
  // later page goes by `limit`.
  const later =
    page.max === undefined
      ? flightsAfter(timetable, page.min ?? seconds, page.min === undefined ? page.futureLimit : page.limit)
      : undefined
  // Earlier flights come before later ones and the whole is then reversed, so the latest is on
  // top. A side that was not loaded is said to have more, since the rows that the reader already
  // has lie there.
  return {
    list: [...(earlier?.flights ?? []), ...(later?.flights ?? [])]
      .reverse()
      .map(flight => flightRow(asked, flight)),
    hasLater: later ? later.hasMore : true,
    hasEarlier: earlier ? earlier.hasMore : true,
  }
}

const pageReaders = {
  limit: withDefault(count, 30),
  futureLimit: withDefault(count, 30),
  min: optional(wholeNumber),
  max: optional(wholeNumber),
}

/** Flights around now; those already gone give way first when there are too many. */
function liveRows(asked: Asked, flights: Flight[], event: (flight: Flight) => Ms, limit: number) {
  const { now, world } = asked
  // A flight that is gone counts three times its distance: 10 minutes ago weighs as much as 30
  // minutes ahead.
  const distance = (flight: Flight) => {
    const left = event(flight) - now
    return left < 0 ? left * -3 : left
  }
  // The first sort is by nearness, so that the cut drops the farthest flights; the second puts the
  // rest back in order of time.
  return flights
    .filter(flight => event(flight) > now - 30 * minute && event(flight) < now + 180 * minute)
    .sort((a, b) => distance(a) - distance(b))
    .slice(0, limit)
    .sort((a, b) => event(a) - event(b))
    .map((flight): LiveBoardRow => {
      // These two are taken out because the live board writes them differently: "cancelled" with
      // two l, and `ground` as the text "true" or not at all.
      const { ground, status, ...row } = flightRow(asked, flight)
      return {
        ...row,
        status: status === 'canceled' ? 'cancelled' : status,
        ground: ground ? 'true' : undefined,
        on_runway: world.position(flight, now)?.runway,
      }
    })
}

function liveBoard(asked: Asked, airport: Airport, limit: number) {
  const { now, world } = asked
  // This window is wider than the one in `liveRows`, which keeps only real times from half an hour
  // ago to three hours ahead.
  const around = (query: FlightQuery, order: BoardOrder) =>
    world.flights(query, now - 180 * minute, now + 360 * minute, order)
  const arrivals = around({ destination: airport.icao }, 'arrival')
  const departures = around({ origin: airport.icao }, 'departure')
  return {
    dataFrom: liveRows(asked, arrivals, flight => flight.real.landing, limit),
    dataTo: liveRows(asked, departures, flight => flight.real.takeOff, limit),
  }
}

export const boardRoutes = [
  route({
    method: 'GET',
    host: 'site',
    path: '/data/airports/search/:icao',
    query: {
      ...pageReaders,
      key: oneOf('mrgaporgic', 'mrgapdstic'),
      class: optional(oneOf('A', 'B', 'C', 'G', 'H', 'M', '?')),
    },
    answer(request) {
      const { path, query, world } = request
      // The code from the path is replaced by the airport's own ICAO code, which the flight query
      // needs.
      const icao = world.airport(path.icao)?.icao
      if (!icao) return {}
      return query.key === 'mrgaporgic'
        ? board(request, { origin: icao, class: query.class }, 'departure', query)
        : board(request, { destination: icao, class: query.class }, 'arrival', query)
    },
  }),
  route({
    method: 'GET',
    host: 'site',
    path: '/data/airlines/search/:icao',
    query: pageReaders,
    answer(request) {
      const icao = request.world.airline(request.path.icao)?.icao
      return icao ? board(request, { airline: icao }, 'departure', request.query) : {}
    },
  }),
  route({
    method: 'GET',
    host: 'site',
    path: '/live-data/:icao',
    query: { type: oneOf('table'), limit: withDefault(count, 10) },
    answer(request): LiveBoardAnswer {
      const airport = request.world.airport(request.path.icao)
      if (!airport) return {}
      // The key gets a letter in front because an object puts keys that look like whole numbers in
      // numeric order; as "f12" the rows keep their order of time.
      const { dataFrom, dataTo } = liveBoard(request, airport, request.query.limit)
      // Some airports answer a record in place of a list.
      return {
        dataFrom:
          airport.icao === 'KJFK' ? Object.fromEntries(dataFrom.map(row => [`f${row.fid}`, row])) : dataFrom,
        dataTo,
      }
    },
  }),
]
