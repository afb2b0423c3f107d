/*
 * Gives ground vehicles their own parts for the flight card: a summary, a header and a body. They
 * show less than those of a flight, namely a number, a speed, a position and the source of the
 * data, with no route or airports. All of them read an ordinary flight record; the sheet and the
 * expanded card choose these parts by its isGroundVehicle flag.
 */
import type { FlightRecord } from '@/api/parsers/flightRecord'
import { useFlightNumber, useUnits } from '@/core/useUnits'
import { DataSourceInformation } from '@/flight/details/DataSourceInformation'
import { capitalize, capitalizeAllWords } from '@/i18n/capitalize'
import { t } from '@/i18n/i18n'
import { inCapitals } from '@/i18n/inCapitals'
import { Pill } from '@/ui/badges/Pill'
import { DetailBox } from '@/ui/boxes/DetailBox'
import { Flex } from '@/ui/layout/Flex'
import { Grid } from '@/ui/layout/Grid'
import { Section } from '@/ui/layout/Section'
import { B4, H3, T1 } from '@/ui/text/Type'

interface Vehicle {
  flight: FlightRecord
}

/** A ground vehicle at a glance. */
export function GroundVehicleCard({ flight }: Vehicle) {
  // Only an undefined number is replaced by the word for unknown; the page header below does the
  // same, so both name the vehicle alike.
  const { flightNumber = t('unknown') } = useFlightNumber(flight)
  const { speed } = useUnits()
  return (
    <Flex gap="$1">
      <T1 code numberOfLines={1}>
        {flightNumber}
      </T1>
      <Pill>{t('groundVehicle')}</Pill>
      <B4 code weak align="center">
        {speed(flight.groundSpeed, '--')}
      </B4>
    </Flex>
  )
}

/**
 * Has no button, so unlike the header of a flight it leads to no action menu.
 */
export function GroundVehiclePageHeader({ flight }: Vehicle) {
  const { flightNumber = t('unknown') } = useFlightNumber(flight)
  return (
    <H3 code numberOfLines={1}>
      {flightNumber}
    </H3>
  )
}

/**
 * The press on the station is passed through untouched; the sheet that owns the card decides what
 * happens.
 */
export const GroundVehiclePageBody = ({ flight, onStationPress }: Vehicle & { onStationPress(): void }) => (
  <Flex gap="$10">
    <LiveGroundVehicleInformation flight={flight} />
    <DataSourceInformation flight={flight} onStationPress={onStationPress} />
  </Flex>
)

function LiveGroundVehicleInformation({ flight }: Vehicle) {
  // The speed formatter takes "--" as its own fallback, while latitude, longitude and fir leave a
  // missing value to the placeholder of their box.
  const format = useUnits()
  const { groundSpeed, latitude, longitude, fir } = flight
  return (
    <Section title={t('liveFlightInformation')}>
      <Grid>
        <DetailBox label={capitalizeAllWords(t('groundSpeed'))} value={format.speed(groundSpeed, '--')} />
        <Grid.Row>
          <DetailBox label={capitalize(t('latitude'))} value={format.latitude(latitude)} placeholder="--" />
          <DetailBox
            label={capitalize(t('longitude'))}
            value={format.longitude(longitude)}
            placeholder="--"
          />
        </Grid.Row>
        <DetailBox label={inCapitals(t('fir'))} value={fir} placeholder="--" />
      </Grid>
    </Section>
  )
}
