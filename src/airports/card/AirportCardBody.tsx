/*
 * Stacks the sections of an airport's card and leaves some out by what could not be loaded. A
 * retry for the details puts an error box in place of weather and runways and also removes the
 * statistics. METAR and nearby airports show in either case. A retry for the statistics is passed
 * to the two sections that use them.
 */
import type { AirportStatistics } from '@/contract/airports'
import { NearbyAirports } from '@/stations/NearbyAirports'
import { NoAnswer } from '@/ui/boxes/NoAnswer'
import { Later } from '@/ui/sheets/Later'
import { AirportCardConnectionsStats } from './AirportCardConnectionsStats'
import { AirportCardFlightActivity } from './AirportCardFlightActivity'
import { AirportCardMetarTaf } from './AirportCardMetarTaf'
import { AirportCardRunway } from './AirportCardRunway'
import { AirportCardWeather } from './AirportCardWeather'
import type { CardAirport } from './airportDetails'

/**
 * Without retry nothing counts as failed: it defaults to an empty object, and all sections are
 * rendered.
 */
export interface AirportCardBodyProps {
  airport: CardAirport
  statistics?: AirportStatistics
  /** For what the server did not tell. */
  retry?: { details?(): void; statistics?(): void }
}

/** What the card shows of an airport once it is pulled up. */
export const AirportCardBody = ({ airport, statistics, retry = {} }: AirportCardBodyProps) => (
  <Later>
    {retry.details ? (
      <NoAnswer problem="problemConnectingToServer" onRetry={retry.details} />
    ) : (
      <>
        <AirportCardWeather airport={airport} />
        <AirportCardRunway airport={airport} />
      </>
    )}
    <AirportCardMetarTaf airport={airport} />
    <NearbyAirports airports={airport.nearest} />
    {!retry.details && (
      <>
        <AirportCardConnectionsStats statistics={statistics} onRetry={retry.statistics} />
        <AirportCardFlightActivity statistics={statistics} onRetry={retry.statistics} />
      </>
    )}
  </Later>
)
