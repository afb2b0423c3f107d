/*
 * Describes an aircraft together with its current flight. The facts about the aircraft itself are
 * always given; the flight, its status and where the aircraft was last seen follow only if it is
 * not blocked and has a flight.
 */
import type { RegistrationRow } from '@/contract/aircraft'
import type { Asked } from '../../texts/asked'
import { flightStatus } from '../../texts/flightStatus'
import type { Aircraft } from '../../world/types'
import { lastSeen } from './lastSeen'

export function registrationRow(asked: Asked, aircraft: Aircraft): RegistrationRow {
  const { now, world } = asked
  const { airline, model, registration, type } = aircraft
  const row: RegistrationRow = {
    acr: registration,
    act: type.code,
    acd: model,
    aci: type.name,
    alic: airline?.icao,
    alna: airline?.name,
    csalic: airline?.icao,
  }
  // Returns before the flight is looked up, so that neither its id nor a place gets into the row
  // of a blocked aircraft.
  if (aircraft.blocked) return { ...row, bl: true, status: 'status N/A' }
  const flight = world.currentFlight({ registration }, now)
  if (!flight) return { ...row, status: 'status N/A' }
  const { status, statusLabel } = flightStatus(asked, flight)
  return {
    ...row,
    fid: flight.fid,
    live: world.isLive(flight, now),
    bl: false,
    status,
    statusLabel,
    ...lastSeen(asked, flight),
  }
}
