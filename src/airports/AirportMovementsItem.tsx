/*
 * Lays out one row of an airport's board in three lines: flight number and status, scheduled time
 * with the other airport, then estimated time with the aircraft. The whole row is a single
 * pressable box. The values arrive ready to show; the one thing worked out here is the colour of
 * the dot, which depends on both times and the status colour.
 */
import type { StatusColor } from '@/history/flightStatus'
import { Dot } from '@/ui/badges/Dot'
import { Pills } from '@/ui/badges/Pill'
import { Status } from '@/ui/badges/Status'
import { FlightNumber } from '@/ui/images/FlightNumber'
import { Flex } from '@/ui/layout/Flex'
import { PressableBox } from '@/ui/layout/PressableBox'
import { B2, B3 } from '@/ui/text/Type'
import { onTimeColor } from './onTimeColor'

/**
 * A missing or empty status drops its badge. The other optional values are handed on as they are.
 */
interface AirportMovementsItemProps {
  airlineLogoUrl?: string
  flightNumber?: string
  status?: string
  statusColor?: StatusColor
  /**
   * Both times are finished text, shown as given and also compared by onTimeColor.
   */
  scheduled: string
  estimated: string
  /** The airport at the flight's other end, and its city. */
  airportCode?: string
  city?: string
  registration?: string
  model?: string
  onPress(): void
}

/** A departure or an arrival of an airport. */
export function AirportMovementsItem({
  airlineLogoUrl,
  flightNumber,
  status,
  statusColor,
  scheduled,
  estimated,
  airportCode,
  city,
  registration,
  model,
  onPress,
}: AirportMovementsItemProps) {
  return (
    <PressableBox onPress={onPress} style={{ gap: 2 }}>
      <Flex row align="center" justify="space-between" gap="$2">
        <FlightNumber imageUrl={airlineLogoUrl} title={flightNumber} />
        {!!status && (
          <Status filled color={statusColor}>
            {status}
          </Status>
        )}
      </Flex>
      <Flex row align="center" gap="$2">
        <B2 code>{scheduled}</B2>
        <B2 code>{airportCode}</B2>
        <B2 weak numberOfLines={1} style={{ flexShrink: 1 }}>
          {city}
        </B2>
      </Flex>
      <Flex row align="center" justify="space-between" gap="$2">
        <Flex row align="center" gap="$1">
          <Dot color={`${onTimeColor(scheduled, estimated, statusColor)}.$100`} />
          <B3 code weak>
            {estimated}
          </B3>
        </Flex>
        <Pills>
          {registration}
          {model}
        </Pills>
      </Flex>
    </PressableBox>
  )
}
