/*
 * Turns a server's airline details into the record of an airline with its logos and fleet. Both
 * logo addresses hang on the ICAO code alone, so an airline without a usable code gets neither.
 */
import { getAirlineName } from '@/api/reference/labels'
import type { AirlineDetails } from '@/contract/airlines'
import { filled, PRIVATE_AIRLINE } from './flightParts'
import { getAirlineLogoUrl, getAirlineSmallLogoUrl } from './logos'
import { normalizeSource } from './pictures'

export interface AirlineInfo {
  isPrivate: boolean
  iata?: string
  icao?: string
  name?: string
  logoUrl?: string
  logoSmallUrl?: string
  numberOfMovements?: number
  fleet: { registration?: string; model?: string; type?: string; imageUrl?: string }[]
}

export function parseApiAirlineInfo({ alic, alia, alna, movements, fleet }: AirlineDetails): AirlineInfo {
  const isPrivate = alic === PRIVATE_AIRLINE
  // The private marker arrives in the code field. Dropping it here keeps it out of the record and
  // both logo addresses, while the name is still passed on.
  const icao = isPrivate ? undefined : filled(alic)
  return {
    isPrivate,
    icao,
    iata: isPrivate ? undefined : filled(alia),
    name: getAirlineName({ alna }),
    logoUrl: icao && getAirlineLogoUrl(icao),
    logoSmallUrl: icao && getAirlineSmallLogoUrl(icao),
    numberOfMovements: movements,
    fleet: Object.values(fleet ?? []).map(({ acr, acd, act, th1 }) => ({
      registration: filled(acr),
      model: filled(acd),
      type: filled(act),
      imageUrl: normalizeSource(filled(th1)),
    })),
  }
}
