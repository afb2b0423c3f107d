import type { FlightInfo, LastFlight } from '../../contract/flightRecords'
import type { ServerSettings } from '../../settings'
import { arrivalText } from '../../texts/flightStatus'
import type { Flight, Ms, Position, World } from '../../world/types'
import { ageOf, photosOf, seatmapsOf } from './aircraftParts'
import { flightRow } from './flightRow'
import { lastSeen, latestFlown } from './lastSeen'
import { registryTexts } from './registryTexts'

export function flightInfo(world: World, settings: ServerSettings, flight: Flight, at: Ms): FlightInfo {
  const position = world.isLive(flight, at) ? world.position(flight, at) : undefined
  return {
    ...flightRow(world, flight, at),
    ...(position && positionKeys(world, position)),
    route: world.routeText(flight),
    ...(!flight.blocked && aircraftKeys(world, settings, flight, at)),
  }
}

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

function aircraftKeys(world: World, settings: ServerSettings, flight: Flight, at: Ms): Partial<FlightInfo> {
  const { aircraft } = flight
  if (!aircraft) return {}
  const previous = latestFlown(world, world.previousFlight(flight), at)
  return {
    acff: flight.leg.kind === 'vehicle' ? undefined : ageOf(aircraft, at),
    phs: photosOf(aircraft, settings),
    seatmaps: seatmapsOf(aircraft, settings),
    ...lastSeen(world, flight, at),
    ...registryTexts(aircraft),
    lastFlight: previous && lastFlight(world, previous, at),
  }
}

function lastFlight(world: World, flight: Flight, at: Ms): LastFlight {
  const { destination, flightNumber, origin, callsign } = flight.leg
  return {
    fid: flight.fid,
    fnia: flightNumber?.iata,
    fnic: flightNumber?.icao,
    cs: callsign,
    acr: flight.aircraft?.registration,
    arrivalRelative: arrivalText(world, flight, at),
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
