/*
 * Builds the full record of one flight on top of its row in the lists. While the flight is live,
 * its position, region and receiver are added, and unless it is blocked, so are the photos, seats,
 * registry texts and previous flight of its aircraft. The parts are spread into one object, so a
 * later part replaces keys of the same name from an earlier one.
 */
import type { FlightInfo, LastFlight } from '@/contract/flightInfo'
import type { ServerSettings } from '../../settings'
import type { Asked } from '../../texts/asked'
import { age } from '../../texts/duration'
import { arrivalText } from '../../texts/flightStatus'
import type { Flight, Position, World } from '../../world/types'
import { photosOf, seatmapsOf } from './aircraftParts'
import { flightRow } from './flightRow'
import { lastSeen, latestFlown } from './lastSeen'
import { registryTexts } from './registryTexts'

interface AskedInFull extends Asked {
  settings: ServerSettings
}

export function flightInfo(asked: AskedInFull, flight: Flight): FlightInfo {
  const { now, world } = asked
  // Without a live position the keys of position and receiver are left out altogether.
  const position = world.isLive(flight, now) ? world.position(flight, now) : undefined
  return {
    ...flightRow(asked, flight),
    ...(position && positionKeys(world, position)),
    route: world.routeText(flight),
    ...(!flight.blocked && aircraftKeys(asked, flight)),
  }
}

/**
 * A position that no receiver accounts for is marked `ESTIMATED`, and the fields of the receiver
 * stay undefined.
 */
function positionKeys(world: World, position: Position): Partial<FlightInfo> {
  const region = world.nearestRegion(position)
  const receiver = world.receiverOf(position)
  return {
    la: position.lat,
    lo: position.lon,
    alt: position.altitude,
    gs: position.speed,
    hd: position.heading,
    svd: position.at,
    firna: region.name,
    firic: region.code,
    st: receiver?.serial ?? 'ESTIMATED',
    stci: receiver?.city,
    stco: receiver?.countryName,
    stconla: receiver?.lat,
    stconlo: receiver?.lon,
  }
}

/**
 * Called only for flights that are not blocked, since registry texts, photos and the previous
 * flight would tell which aircraft it is.
 */
function aircraftKeys(asked: AskedInFull, flight: Flight): Partial<FlightInfo> {
  const { language, now, settings, world } = asked
  const { aircraft } = flight
  if (!aircraft) return {}
  // The search starts before this flight and skips flights that were canceled or have not left
  // yet, so `lastFlight` is one that was really flown, or undefined.
  const previous = latestFlown(world, world.previousFlight(flight), now)
  return {
    acff: flight.leg.kind === 'vehicle' ? undefined : age(Date.parse(aircraft.firstFlight), now, language),
    phs: photosOf(aircraft, settings),
    seatmaps: seatmapsOf(aircraft, settings),
    ...lastSeen(asked, flight),
    ...registryTexts(aircraft),
    lastFlight: previous && lastFlight(asked, previous),
  }
}

function lastFlight(asked: Asked, flight: Flight): LastFlight {
  const { world } = asked
  // Origin and destination may both be missing, and their fields are then undefined.
  const { destination, flightNumber, origin, callsign } = flight.leg
  return {
    fid: flight.fid,
    fnia: flightNumber?.iata,
    fnic: flightNumber?.icao,
    cs: callsign,
    acr: flight.aircraft?.registration,
    arrivalRelative: arrivalText(asked, flight),
    aporgia: origin?.iata,
    aporgic: origin?.icao,
    aporgci: origin?.city,
    aporgco: origin && world.countryName(origin.country),
    apdstia: destination?.iata,
    apdstic: destination?.icao,
    apdstci: destination?.city,
    apdstco: destination && world.countryName(destination.country),
  }
}
