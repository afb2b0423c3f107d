/*
 * Lays out one end of a flight: icon, code and name on top, times on the left, gate and terminal
 * on the right. FlightSummary renders it twice, with the departure times for the origin and the
 * arrival times for the destination. Missing values become placeholders or drop their line, so the
 * block can be shown before much is known.
 */
import { StyleSheet } from 'react-native-unistyles'
import type { FlightAirport, FlightTimes } from '@/api/parsers/flightRecord'
import { capitalize } from '@/i18n/capitalize'
import { t } from '@/i18n/i18n'
import { Text } from '@/platform/text'
import type { IconComponent } from '@/ui/icons/glyph'
import { Flex } from '@/ui/layout/Flex'
import { B1, B2, H1, T3 } from '@/ui/text/Type'
import { Gate } from './Gate'

interface ArrivalOrDestinationProps {
  /**
   * Renamed to Icon when destructured, because JSX takes a lower-case tag for a built-in element.
   */
  icon: IconComponent
  airportCode?: string
  airport: FlightAirport
  /**
   * Without a time, gate or terminal, dashes are shown; scheduledTime and status have no default,
   * so their lines are left out. The defaults replace undefined, not null or an empty string.
   */
  times: FlightTimes
  /** The flight does not come here after all. */
  disabled?: boolean
}

/** One end of a flight: the airport, when the flight is there, and where in the airport. */
export function ArrivalOrDestination({
  icon: Icon,
  airportCode = t('nA'),
  airport: { name = t('unknown'), timezone },
  times: { scheduledTime, time = '--:--', status, gate = '--', terminal = '--' },
  disabled = false,
}: ArrivalOrDestinationProps) {
  // When disabled, both shades become the same stroke colour, so the whole block looks equally
  // faint.
  const strong = disabled ? 'stroke.strong' : 'text.strong'
  const weak = disabled ? 'stroke.strong' : 'text.weak'
  return (
    <Flex gap="$2">
      <Flex row align="center" gap="$2">
        <Icon width={20} height={20} color={strong} />
        <B1 adjustsFontSizeToFit color={strong} numberOfLines={1} style={{ flexShrink: 1 }}>
          <Text style={styles.code}>{airportCode}</Text>
          {` • ${name}`}
        </B1>
      </Flex>
      <Flex row justify="space-between" gap="$3">
        <Flex shrink={1}>
          {scheduledTime && <B2 color={weak}>{t('scheduledTo', { time: scheduledTime })}</B2>}
          <Flex row align="baseline" gap="$2">
            <H1 code color={strong}>
              {time}
            </H1>
            {timezone.abbr && <T3 color={strong}>{timezone.abbr}</T3>}
          </Flex>
          {status && <B2 color={weak}>{status}</B2>}
        </Flex>
        <Flex align="end" gap="$1">
          <Gate disabled={disabled}>{gate}</Gate>
          <B2 color={strong}>{`${capitalize(t('terminal'))} ${terminal}`}</B2>
        </Flex>
      </Flex>
    </Flex>
  )
}

// Its size is that of the line, which may have smaller letters.
const styles = StyleSheet.create(({ typography }) => ({
  code: { fontFamily: typography.code.b1.fontFamily },
}))
