/*
 * Answers a query of the map: it reads the query, picks the aircraft to show and turns each into a
 * message. Fleet focus takes a short path that skips filters, region and limits; otherwise
 * filtering, scope, thinning and limiting follow one another. Time is that of the playback if
 * there is one, and every later step uses this same time.
 */
import { create } from '@bufbuild/protobuf'
import { type FlightsQuery, type LiveFlights, LiveFlightsSchema } from '@/api/live/flights_pb'
import type { Request } from '../http/route'
import type { Flight, Ms, World } from '../world/types'
import { liveFlight } from './liveFlight'
import { inScope, passes, type Seen } from './mapFilter'
import { type MapQuery, readMapQuery } from './mapQuery'
import { limited, thinned } from './thinning'
import { trailOf } from './trails'

const minute = 60_000

/** The aircraft of the map. */
export function mapAnswer(
  message: FlightsQuery,
  { language, mapLimits, now, world }: Pick<Request, 'language' | 'mapLimits' | 'now' | 'world'>,
): LiveFlights {
  const query = readMapQuery(message, world)
  const at = query.playback?.at ?? now
  const shown = query.options.has('ff') ? focused(world, query, at) : selection(world, query, at, mapLimits)
  const view = { world, now: at, language, designator: query.designator, station: query.station }
  // With a timestamp of 500, a position from 500 or earlier is sent with time 0, and one from 501
  // keeps its own. In a playback each flight also carries the place it will have one interval
  // later.
  return create(LiveFlightsSchema, {
    flights: shown.map(({ flight, position }) =>
      liveFlight(view, flight, position, {
        // A flight without a newer position keeps its marker where it is.
        ...(query.timestamp !== undefined && position.at <= query.timestamp && { t: 0n }),
        ...(query.playback && nextPosition(world, flight, at + query.playback.interval)),
      }),
    ),
    lastTrails: query.options.has('showLastTrails') ? lastTrails(world, shown, at) : [],
  })
}

/**
 * Gives a list of one or none, so that flatMap drops flights without a position in the same pass.
 */
const seen =
  (world: World, at: Ms) =>
  (flight: Flight): Seen[] => {
    const position = world.position(flight, at)
    return position ? [{ flight, position }] : []
  }

/** Only the aircraft of a fleet and the selected flight, wherever they are. */
function focused(world: World, { registrations, selected }: MapQuery, at: Ms) {
  // A blocked flight is not found by its registration, but it still appears when it is the
  // selected one.
  const isFocused = ({ aircraft, blocked, fid }: Flight) =>
    fid === selected || (!blocked && registrations?.has(aircraft!.registration))
  return world.live(at).filter(isFocused).flatMap(seen(world, at))
}

function selection(world: World, query: MapQuery, at: Ms, limits: Request['mapLimits']) {
  // Filters run before the region is applied because limited may need aircraft from outside the
  // region to reach an exact number.
  const everywhere = world
    .live(at)
    .flatMap(seen(world, at))
    .filter(passes(world, query, at))
  const found = everywhere.filter(inScope(world, query))
  const shown = limited(thinned(found, query), everywhere, query.bounds, limits)
  // The map may not have moved to the selected flight yet.
  const selected = query.selected === undefined ? undefined : world.flight(query.selected)
  // The selected flight is added after filters and limits, so the answer can hold one aircraft
  // more than the limit. The check against those already shown keeps it from appearing twice.
  if (!selected || !world.isLive(selected, at) || shown.some(({ flight }) => flight === selected))
    return shown
  return [...shown, ...seen(world, at)(selected)]
}

function nextPosition(world: World, flight: Flight, at: Ms) {
  const next = world.position(flight, at)
  return { nextposla: next?.lat, nextposlo: next?.lon }
}

/**
 * Aircraft on the ground get no trail, and the others get the points of the last ten minutes.
 */
const lastTrails = (world: World, shown: Seen[], at: Ms) =>
  shown
    .filter(({ position }) => !position.onGround)
    .map(({ flight }) => ({
      fid: BigInt(flight.fid),
      trails: world
        .track(flight, at)
        .filter(point => point.at > at - 10 * minute)
        .map(trailOf),
    }))
