import { flightStatus, type StatusLabel, type StatusWord } from '../../texts/flightStatus'
import type { Aircraft, Fid, Ms, World } from '../../world/types'
import { type LastSeen, lastSeen } from './lastSeen'

/** An aircraft in searches. */
export interface RegistrationRow extends LastSeen {
  acr: string
  act?: string
  acd?: string
  aci?: string
  alic?: string
  alna?: string
  csalic?: string
  fid?: Fid
  live?: boolean
  bl?: boolean
  status?: StatusWord | 'status N/A'
  statusLabel?: StatusLabel
}

export function registrationRow(world: World, aircraft: Aircraft, at: Ms): RegistrationRow {
  const { airline, model, registration, type } = aircraft
  const row = {
    acr: registration,
    act: type.code,
    acd: model,
    aci: type.name,
    alic: airline?.icao,
    alna: airline?.name,
    csalic: airline?.icao,
  }
  if (aircraft.blocked) return { ...row, bl: true, status: 'status N/A' }
  const flight = world.currentFlight({ registration }, at)
  if (!flight) return { ...row, status: 'status N/A' }
  const { status, statusLabel } = flightStatus(world, flight, at)
  return {
    ...row,
    fid: flight.fid,
    live: world.isLive(flight, at),
    bl: false,
    status,
    statusLabel,
    ...lastSeen(world, flight, at),
  }
}
