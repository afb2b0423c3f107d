import type { FlightInfo, LastFlight } from '@/contract/flightInfo'
import type { ServerSettings } from '../../settings'
import { age } from '../../texts/duration'
import { arrivalText } from '../../texts/flightStatus'
import type { Language } from '../../texts/language'
import type { Flight, Ms, Position, World } from '../../world/types'
import { photosOf, seatmapsOf } from './aircraftParts'
import { flightRow } from './flightRow'
import { lastSeen, latestFlown } from './lastSeen'
import { registryTexts } from './registryTexts'

export function flightInfo(
  world: World,
  settings: ServerSettings,
  flight: Flight,
  at: Ms,
  language: Language,
): FlightInfo {
  const position = world.isLive(flight, at) ? world.position(flight, at) : undefined
  return {
    ...flightRow(world, flight, at, language),
    ...(position && positionKeys(world, position)),
    route: world.routeText(flight),
    ...(!flight.blocked && aircraftKeys(world, settings, flight, at, language)),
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

function aircraftKeys(
  world: World,
  settings: ServerSettings,
  flight: Flight,
  at: Ms,
  language: Language,
): Partial<FlightInfo> {
  const { aircraft } = flight
  if (!aircraft) return {}
  const previous = latestFlown(world, world.previousFlight(flight), at)
  return {
    acff: flight.leg.kind === 'vehicle' ? undefined : age(Date.parse(aircraft.firstFlight), at, language),
    phs: photosOf(aircraft, settings),
    seatmaps: seatmapsOf(aircraft, settings),
    ...lastSeen(world, flight, at, language),
    ...registryTexts(aircraft),
    lastFlight: previous && lastFlight(world, previous, at, language),
  }
}

function lastFlight(world: World, flight: Flight, at: Ms, language: Language): LastFlight {
  const { destination, flightNumber, origin, callsign } = flight.leg
  return {
    fid: flight.fid,
    fnia: flightNumber?.iata,
    fnic: flightNumber?.icao,
    cs: callsign,
    acr: flight.aircraft?.registration,
    arrivalRelative: arrivalText(world, flight, at, language),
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
