/*
 * Shows altitude, ground speed, vertical speed and heading in the user's units, under a box that
 * opens to a graph of the route. The figures come through liveFacts and are undefined unless the
 * flight is live, in which case dashes take their place. The graph needs the route as well, which
 * is passed separately from the record.
 */
import type { RouteSegment } from '@/api/markers/types'
import type { FlightRecord } from '@/api/parsers/flightRecord'
import { useUnits } from '@/core/useUnits'
import { formatHeading } from '@/format/numbers'
import { capitalize, capitalizeAllWords } from '@/i18n/capitalize'
import { t } from '@/i18n/i18n'
import { AltitudeAndSpeedGraph } from '@/playback/AltitudeAndSpeedGraph'
import { DetailBox } from '@/ui/boxes/DetailBox'
import { Grid } from '@/ui/layout/Grid'
import { ExpandableBox } from './ExpandableBox'
import { LiveSection, liveFacts } from './LiveSection'

interface LiveFlightInformationProps {
  flight: FlightRecord
  /**
   * Optional: until it is there the graph's box is disabled, even for a live flight.
   */
  route?: RouteSegment[]
}

/** How high and how fast the flight is. */
export function LiveFlightInformation({ flight, route }: LiveFlightInformationProps) {
  // Its formatters take the dashes as a fallback argument. The heading is formatted without the
  // user's units and relies on the placeholder of its box.
  const format = useUnits()
  const { altitude, groundSpeed, verticalSpeed, heading } = liveFacts(flight)
  const disabled = !flight.isLive
  return (
    <LiveSection title={t('liveFlightInformation')} flight={flight}>
      <ExpandableBox label={capitalizeAllWords(t('altitudeAndSpeedGraph'))} disabled={disabled || !route}>
        {route && <AltitudeAndSpeedGraph live route={route} units={format.units} />}
      </ExpandableBox>
      <Grid.Row>
        <DetailBox
          label={capitalize(t('altitude'))}
          value={format.altitude(altitude, '--')}
          disabled={disabled}
        />
        <DetailBox
          label={capitalizeAllWords(t('groundSpeed'))}
          value={format.speed(groundSpeed, '--')}
          disabled={disabled}
        />
      </Grid.Row>
      <Grid.Row>
        <DetailBox
          label={capitalizeAllWords(t('verticalSpeed'))}
          value={format.verticalSpeed(verticalSpeed, '--')}
          disabled={disabled}
        />
        <DetailBox
          label={capitalize(t('heading'))}
          value={formatHeading(heading)}
          placeholder="--°"
          disabled={disabled}
        />
      </Grid.Row>
    </LiveSection>
  )
}
