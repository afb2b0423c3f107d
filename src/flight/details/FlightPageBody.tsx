/*
 * Stacks the sections of a flight's page: summary, aircraft, live figures, position and data
 * source. It holds no state: the record goes down to the sections, and presses come back through
 * the callbacks, except for the airline, which is opened here. The sections that need a live
 * flight check that for themselves, so they are rendered in every case.
 */
import { AircraftInformation } from '@/aircraft/AircraftInformation'
import type { RouteSegment } from '@/api/markers/types'
import type { FlightRecord } from '@/api/parsers/flightRecord'
import { navigate } from '@/core/navigation'
import { Flex } from '@/ui/layout/Flex'
import { Later } from '@/ui/sheets/Later'
import { DataSourceInformation } from './DataSourceInformation'
import { FlightSummary } from './FlightSummary'
import { LiveFlightInformation } from './LiveFlightInformation'
import { LivePositionInformation } from './LivePositionInformation'

interface FlightPageBodyProps {
  flight: FlightRecord
  /**
   * While it is undefined, the altitude and speed graph stays disabled.
   */
  route?: RouteSegment[]
  isNearby?: boolean
  onGoToAR?(): void
  onRegistrationPress(registration: string): void
  onStationPress(): void
}

/**
 * Without an ICAO code there is no page to open, and the press does nothing.
 */
function openAirline({ airline: { icao, name } }: FlightRecord) {
  if (icao) navigate('NewAirlinePage', { icao, name })
}

/** Everything known about a flight. */
export function FlightPageBody({
  flight,
  route,
  isNearby,
  onGoToAR,
  onRegistrationPress,
  onStationPress,
}: FlightPageBodyProps) {
  // For a blocked flight the registration is withheld from the aircraft section, while the model,
  // which falls back to the type, and the other aircraft facts are still passed on.
  const { aircraft, airline, isBlocked } = flight
  return (
    <Flex gap="$8">
      <Later>
        <FlightSummary flight={flight} />
        <AircraftInformation
          airlineName={airline.name}
          isAirlinePrivate={airline.isPrivate}
          onAirlinePress={() => openAirline(flight)}
          model={aircraft.model ?? aircraft.type}
          registration={isBlocked ? undefined : aircraft.registration}
          country={aircraft.country}
          serialNumber={aircraft.serialNumber}
          age={aircraft.age}
          pictures={aircraft.pictures}
          seatMap={aircraft.seatMap}
          onRegistrationPress={onRegistrationPress}
        />
        <LiveFlightInformation flight={flight} route={route} />
        <LivePositionInformation flight={flight} isNearby={isNearby} onGoToAR={onGoToAR} />
        <DataSourceInformation flight={flight} onStationPress={onStationPress} />
      </Later>
    </Flex>
  )
}
