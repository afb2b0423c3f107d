import type { AirportStatistics } from '@/contract/airports'
import { Later } from '@/ui/sheets/Later'
import { AirportCardConnectionsStats } from './AirportCardConnectionsStats'
import { AirportCardFlightActivity } from './AirportCardFlightActivity'
import { AirportCardMetarTaf } from './AirportCardMetarTaf'
import { AirportCardNearbyAirports } from './AirportCardNearbyAirports'
import { AirportCardRunway } from './AirportCardRunway'
import { AirportCardWeather } from './AirportCardWeather'
import type { CardAirport } from './airportDetails'

interface AirportCardBodyProps {
  airport: CardAirport
  statistics?: AirportStatistics
}

/** What the card shows of an airport once it is pulled up. */
export const AirportCardBody = ({ airport, statistics }: AirportCardBodyProps) => (
  <Later>
    <AirportCardWeather airport={airport} />
    <AirportCardRunway airport={airport} />
    <AirportCardMetarTaf airport={airport} />
    <AirportCardNearbyAirports airport={airport} />
    <AirportCardConnectionsStats statistics={statistics} />
    <AirportCardFlightActivity statistics={statistics} />
  </Later>
)
