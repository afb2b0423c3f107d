/*
 * Draws one flight as a card: number, date and status on top, then the route, then a stop for each
 * end. The values of an end can come from flightDetails or from the flat props. readSide first
 * reduces each side to a city, a code and a time; then each of these falls back on its own to the
 * flat prop, and at last to a placeholder. A side with a code but no time thus shows its own code
 * beside the flat time.
 */
import { t } from '@/i18n/i18n'
import { inCapitals } from '@/i18n/inCapitals'
import { Trans } from '@/i18n/Trans'
import { Status } from '@/ui/badges/Status'
import type { IconComponent } from '@/ui/icons/glyph'
import { Arrivals, Departures } from '@/ui/icons/icons'
import { FlightNumber } from '@/ui/images/FlightNumber'
import { Divider } from '@/ui/layout/Divider'
import { Flex } from '@/ui/layout/Flex'
import { PressableBox } from '@/ui/layout/PressableBox'
import { B2, B3 } from '@/ui/text/Type'
import type { ColorScalePath } from '@/ui/theme/colors'
import type { RowPresses } from './IconRow'

/**
 * A time of 0 counts as missing, both in readSide and in Stop.
 */
type Time = string | number

/** One end of a flight. Its times are shown as they are. */
interface FlightSide {
  scheduled?: Time
  estimated?: Time
  actual?: Time
  airport?: { code?: string; city?: string }
}

interface SearchFlightItemProps extends RowPresses {
  airlineLogoUrl?: string
  flightNumber?: string
  departureDate?: string
  status?: string
  statusColor?: ColorScalePath
  originCity?: string
  originAirport?: string
  departureTime?: string
  destinationCity?: string
  destinationAirport?: string
  arrivalTime?: string
  /** What a side tells goes before the values above, once it has more than an estimated time. */
  flightDetails?: { departure?: FlightSide; arrival?: FlightSide }
}

/** One flight of a search or a list. */
export function SearchFlightItem({
  airlineLogoUrl,
  flightNumber,
  departureDate,
  status,
  statusColor,
  originCity,
  originAirport,
  departureTime,
  destinationCity,
  destinationAirport,
  arrivalTime,
  flightDetails,
  ...presses
}: SearchFlightItemProps) {
  const departure = readSide(flightDetails?.departure)
  const arrival = readSide(flightDetails?.arrival)
  // Stands in the route for a city that neither source names, so that the sentence has no gap.
  const unknownCity = inCapitals(t('nA'))
  return (
    <PressableBox {...presses}>
      <Flex gap="$1">
        <Flex row align="center" justify="space-between" gap="$2">
          <FlightNumber imageUrl={airlineLogoUrl} title={flightNumber} />
          {!!departureDate && <B2 weak>{departureDate}</B2>}
          {!!status && (
            <Status filled color={statusColor}>
              {status}
            </Status>
          )}
        </Flex>
        <Divider />
        <B2>
          <Trans
            i18nKey="originToDestination"
            values={{
              origin: departure.city || originCity || unknownCity,
              destination: arrival.city || destinationCity || unknownCity,
            }}
            components={{ em: <B2 bold /> }}
          />
        </B2>
        <Flex row gap="$4">
          <Stop
            icon={Departures}
            code={departure.code || originAirport}
            time={departure.time || departureTime}
          />
          <Stop
            icon={Arrivals}
            code={arrival.code || destinationAirport}
            time={arrival.time || arrivalTime}
          />
        </Flex>
      </Flex>
    </PressableBox>
  )
}

/**
 * The default lets an undefined side be read like an empty one.
 */
function readSide({ scheduled, estimated, actual, airport }: FlightSide = {}) {
  // With only an estimated time of '10:05' and a city, the side yields nothing, and even its city
  // comes from the flat props.
  if (!scheduled && !actual && !airport?.code) return {}
  // The latest knowledge wins: scheduled '10:00' and estimated '10:20' give '10:20' until there is
  // an actual time.
  return { city: airport?.city, code: airport?.code, time: actual || estimated || scheduled }
}

const Stop = ({ icon: Icon, code, time }: { icon: IconComponent; code?: string; time?: Time }) => (
  <Flex row align="center" gap="$2">
    <Icon width={16} height={16} color="text.weak" />
    <B3 code weak>
      {code || '---'}
    </B3>
    <B3 code weak>
      {time || '--:--'}
    </B3>
  </Flex>
)
