/*
 * Sums up a flight from top to bottom: status badge, departure, a line with duration, distance and
 * progress, then arrival. For a diverted flight a banner names the new airport, and the planned
 * destination stays below it in faint colours. The three components here read the same record, and
 * take the user's units from useUnits.
 */
import type { FlightRecord } from '@/api/parsers/flightRecord'
import { useUnits } from '@/core/useUnits'
import { getFlightProgressColor, getFlightStatusColor, getFlightStatusText } from '@/history/flightStatus'
import { t } from '@/i18n/i18n'
import { Status } from '@/ui/badges/Status'
import { InfoBanner } from '@/ui/boxes/InfoBanner'
import { ArrivalsSolid, Clock, DeparturesSolid, Distance } from '@/ui/icons/icons'
import { Divider } from '@/ui/layout/Divider'
import { Flex } from '@/ui/layout/Flex'
import { B2 } from '@/ui/text/Type'
import { ArrivalOrDestination } from './ArrivalOrDestination'
import { ProgressBar } from './ProgressBar'

/** How the flight stands, from where it comes and where it goes. */
export function FlightSummary({ flight }: { flight: FlightRecord }) {
  const { designator, units } = useUnits()
  const { origin, destination, departure, arrival, isDiverted } = flight
  // When this is empty, the badge is left out altogether.
  const statusText = getFlightStatusText(flight, units.designator)
  return (
    <Flex gap="$4">
      {statusText && (
        <Status size="lg" filled dot color={getFlightStatusColor(flight)}>
          {statusText}
        </Status>
      )}
      <ArrivalOrDestination
        icon={DeparturesSolid}
        airportCode={designator(origin.icao, origin.iata)}
        airport={origin}
        times={departure}
      />
      <TripLine flight={flight} />
      {isDiverted && <Diversion flight={flight} />}
      <ArrivalOrDestination
        icon={ArrivalsSolid}
        airportCode={designator(destination.icao, destination.iata)}
        airport={destination}
        times={arrival}
        disabled={isDiverted}
      />
    </Flex>
  )
}

/** Length of the flight, and how much of it is done. */
function TripLine({ flight }: { flight: FlightRecord }) {
  const units = useUnits()
  // A distance of 0 counts as unknown and is shown as dashes, because it is turned into undefined
  // before formatting.
  const { origin, destination, duration = '--m', distance, progress, status, isDiverted } = flight
  // Either code will do for an airport, but both ends need one.
  const hasEnds = !!(origin.icao || origin.iata) && !!(destination.icao || destination.iata)
  const isOver = status === 'landed' || status === 'canceled'
  // Progress is compared with undefined, so a flight at 0 still gets its bar and "0%". A diverted
  // flight keeps the bar, but empty and without a percentage, since its progress is not shown
  // against the planned destination. In all other cases a plain divider fills the space.
  const hasBar = hasEnds && progress !== undefined && !isOver
  return (
    <Flex row align="center" gap="$2">
      <Flex row align="center" gap="$1">
        <Clock width={18} height={18} />
        <B2>{duration}</B2>
        <B2>•</B2>
        <Distance width={18} height={18} />
        <B2>{units.distance(distance || undefined, '--', 0)}</B2>
      </Flex>
      <Flex flex={1}>
        {hasBar ? (
          <ProgressBar
            thickness="thick"
            color={getFlightProgressColor(flight)}
            progress={isDiverted ? 0 : progress}
          />
        ) : (
          <Divider />
        )}
      </Flex>
      {hasBar && !isDiverted && <B2>{`${progress}%`}</B2>}
    </Flex>
  )
}

/**
 * Rendered only for diverted flights; the status then chooses between having landed there and
 * still being on the way.
 */
function Diversion({ flight: { status, divertedDestination } }: { flight: FlightRecord }) {
  const { designator } = useUnits()
  const { icao, iata, name } = divertedDestination
  // Filtering drops a missing code or name, so that no stray space is left; with neither, there is
  // no banner.
  const airport = [designator(icao, iata), name].filter(Boolean).join(' ')
  if (!airport) return null
  return (
    <InfoBanner compact>
      {t(status === 'landed' ? 'divertedTo' : 'divertingTo', { destination: airport })}
    </InfoBanner>
  )
}
