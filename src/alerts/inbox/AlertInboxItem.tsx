/*
 * Shows one received alert as a row that can be pressed. The event target decides on a function
 * that opens a page, or on none, and that one result both handles the press and disables the row.
 */
import { memo } from 'react'
import type { ReceivedNotification } from '@/alerts/alertTypes'
import { getEventLabel } from '@/alerts/eventLabel'
import { getAirlineSmallLogoUrl } from '@/api/parsers/logos'
import { navigate } from '@/core/navigation'
import { useUnits } from '@/core/useUnits'
import { Status } from '@/ui/badges/Status'
import { AirlineLogo } from '@/ui/images/AirlineLogo'
import { Flex } from '@/ui/layout/Flex'
import { PressableBox } from '@/ui/layout/PressableBox'
import { B1, B3 } from '@/ui/text/Type'

/** Opens what the alert is about. */
function targetOf({ event_target: target, fnic, cs, fnia, acr, fid }: ReceivedNotification) {
  // A flight number alert can be pressed in every case and takes the first non-empty of the three
  // numbers, while a registration alert needs an acr.
  if (target === 'FLIGHT_NUMBER')
    return () => navigate('NewFlightPage', { flightNumber: fnic || cs || fnia, fid })
  return target === 'REGISTRATION' && acr
    ? () => navigate('AircraftPage', { registration: acr, fid })
    : undefined
}

interface AlertInboxItemProps {
  alert: ReceivedNotification
  /**
   * Shown as it is, so the caller has to format it.
   */
  date: string
}

/**
 * Props are compared shallowly: a parent that passes the same alert object and an equal date does
 * not make the row render again.
 */
export const AlertInboxItem = memo(function AlertInboxItem({ alert, date }: AlertInboxItemProps) {
  const { units } = useUnits()
  const { title, body, alic } = alert
  const open = targetOf(alert)
  return (
    <PressableBox onPress={open} disabled={!open}>
      <Flex gap="$2">
        <Flex row align="center" justify="space-between" gap="$2">
          <B3 weak numberOfLines={1} style={{ flexShrink: 1 }}>
            {date}
          </B3>
          <Status>{getEventLabel(alert, units)}</Status>
        </Flex>
        <Flex row gap="$2">
          <Flex pt={3} style={{ width: 16 }}>
            {alic && <AirlineLogo logoUrl={getAirlineSmallLogoUrl(alic)} size="xs" />}
          </Flex>
          <Flex shrink={1}>
            <B1 bold>{title}</B1>
            <B3 weak>{body}</B3>
          </Flex>
        </Flex>
      </Flex>
    </PressableBox>
  )
})
