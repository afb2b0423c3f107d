import type { RegistrationRow } from '@/contract/aircraft'
import { flightStatus } from '../../texts/flightStatus'
import type { Language } from '../../texts/language'
import type { Aircraft, Ms, World } from '../../world/types'
import { lastSeen } from './lastSeen'

export function registrationRow(
  world: World,
  aircraft: Aircraft,
  at: Ms,
  language: Language,
): RegistrationRow {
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
  if (aircraft.blocked) return { ...row, bl: true, status: 'status N/A' }
  const flight = world.currentFlight({ registration }, at)
  if (!flight) return { ...row, status: 'status N/A' }
  const { status, statusLabel } = flightStatus(world, flight, at, language)
  return {
    ...row,
    fid: flight.fid,
    live: world.isLive(flight, at),
    bl: false,
    status,
    statusLabel,
    ...lastSeen(world, flight, at, language),
  }
}
