/*
 * Shows the data source, Mode S code, data status and station of a flight in a live section. The
 * values come through liveFacts, so a flight that is not live gives disabled boxes with dashes
 * instead of old data.
 */
import { getSourceLabel } from '@/api/constants/sources'
import type { FlightRecord } from '@/api/parsers/flightRecord'
import { capitalize, capitalizeAllWords } from '@/i18n/capitalize'
import { t } from '@/i18n/i18n'
import { DetailBox } from '@/ui/boxes/DetailBox'
import { Grid } from '@/ui/layout/Grid'
import { LiveSection, liveFacts } from './LiveSection'

interface DataSourceInformationProps {
  flight: FlightRecord
  /**
   * Reached only through a station marked isReal; otherwise the box gets no press handler.
   */
  onStationPress(): void
}

/** Who heard the flight, and how. */
export function DataSourceInformation({ flight, onStationPress }: DataSourceInformationProps) {
  // All three are undefined when the flight is not live, hence the optional chaining below.
  const { data, modeS, station } = liveFacts(flight)
  const common = { placeholder: '--', disabled: !flight.isLive }
  return (
    <LiveSection title={capitalizeAllWords(t('sourceInformation'))} flight={flight}>
      <Grid.Row>
        <DetailBox label={t('dataSource')} value={getSourceLabel(data?.source)} {...common} />
        <DetailBox label="Mode S" value={modeS} {...common} />
      </Grid.Row>
      <Grid.Row>
        <DetailBox
          label={capitalizeAllWords(t('dataStatus'))}
          value={data?.status && capitalize(t(data.status))}
          {...common}
        />
        <DetailBox
          label={capitalize(t('station'))}
          value={station?.id}
          onPress={station?.isReal ? onStationPress : undefined}
          {...common}
        />
      </Grid.Row>
    </LiveSection>
  )
}
