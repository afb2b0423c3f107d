import type { FlightRecord } from '@/api/parsers/flightRecord'
import { navigate } from '@/core/navigation'
import { useFlightNumber } from '@/core/useUnits'
import { useFlightActionSheet } from '@/flight/useFlightActionSheet'
import { t } from '@/i18n/i18n'
import { useRowPicture } from './useRowPicture'

/** What a found flight's row does: a press opens its page, a long press offers more. */
export function useFoundFlight(
  flight: FlightRecord,
  /** Told of what the user did with the flight. */
  onChoice?: (chosen: { action: string; label?: string }) => void,
) {
  const { flightNumber, primary } = useFlightNumber(flight)
  const { pictureProps, band, share } = useRowPicture()
  const title = primary || flight.aircraft.registration
  const { openActionSheet } = useFlightActionSheet(flight, {
    onShare: title && !flight.isBlocked ? () => share({ fn: primary, title }) : undefined,
    onAction: onChoice,
  })

  function openPage() {
    navigate('NewFlightPage', { flightNumber, fid: flight.fid })
    onChoice?.({ action: 'flightPage', label: t('flightPage') })
  }

  return {
    rowProps: {
      airlineLogoUrl: flight.airline.logoUrl,
      flightNumber,
      onPress: openPage,
      onLongPress: openActionSheet,
    },
    /** Of the view around the row, in which the band stands first. */
    pictureProps,
    band,
  }
}
