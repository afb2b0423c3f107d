import type { LastSeen } from './flightInfo'
import type { AircraftKeys, FlightRow } from './flightRow'

export interface AircraftTypeRef {
  act: string // code: "A388"
  aci?: string // name: "Airbus A380-800"
  actn?: string // another name, shown when there is no `aci`
}

/** An aircraft as searches find it, with its latest flight. */
export interface RegistrationRow
  extends AircraftKeys,
    LastSeen,
    Pick<AircraftTypeRef, 'aci'>,
    Pick<FlightRow, 'alic' | 'alna' | 'csalic' | 'live' | 'bl' | 'statusLabel'> {
  acr: string
  fid?: FlightRow['fid']
  status?: FlightRow['status'] | 'status N/A'
}
