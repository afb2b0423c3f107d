/*
 * Renders the heading of a flight: logo and number, then the route by city, then the departure
 * date. The parts without data are left out or replaced by a translated fallback, so the heading
 * works for a sparse record too. The menu button appears only when a handler is given.
 */
import type { FlightRecord } from '@/api/parsers/flightRecord'
import { useFlightNumber } from '@/core/useUnits'
import { capitalizeAllWords } from '@/i18n/capitalize'
import { t } from '@/i18n/i18n'
import { TopBarButton } from '@/ui/buttons/TopBarButton'
import { MoreVertical } from '@/ui/icons/icons'
import { AirlineLogo } from '@/ui/images/AirlineLogo'
import { Flex } from '@/ui/layout/Flex'
import { B1, B3, H3 } from '@/ui/text/Type'

interface FlightPageHeaderProps {
  flight: FlightRecord
  /** Opens the menu of the flight; pages have it in their top bar. */
  onButtonPress?(): void
}

/** Names the flight, its way and its day. */
export function FlightPageHeader({ flight, onButtonPress }: FlightPageHeaderProps) {
  const { flightNumber = t('unknown') } = useFlightNumber(flight)
  const { airline, origin, destination, departure } = flight
  // One known city is enough: with only the origin known, the destination reads as unknown. With
  // neither, the line says that no information is available.
  const hasRoute = origin.city || destination.city
  return (
    <Flex>
      <Flex row align="center" gap="$2">
        {airline.logoUrl && <AirlineLogo logoUrl={airline.logoUrl} size="lg" />}
        <H3 code numberOfLines={1} style={{ flex: 1 }}>
          {flightNumber}
        </H3>
        {onButtonPress && (
          <TopBarButton icon={MoreVertical} accessibilityLabel={t('more')} onPress={onButtonPress} />
        )}
      </Flex>
      <B1>
        {hasRoute
          ? t('routeLabel', {
              origin: origin.city ?? t('unknown'),
              destination: destination.city ?? t('unknown'),
            })
          : t('informationNotAvailable')}
      </B1>
      {departure.date && <B3 weak>{capitalizeAllWords(departure.date)}</B3>}
    </Flex>
  )
}
