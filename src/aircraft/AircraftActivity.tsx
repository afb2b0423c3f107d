/*
 * Shows when and where an aircraft was last active and which flight it made before, with a button
 * for its whole activity. The component turns the record into texts and decides which boxes can be
 * pressed; where a press leads is up to the caller. A box without a press handler stays plain
 * text.
 */
import type { FlightAircraft, FlightRecord, LastFlight } from '@/api/parsers/flightRecord'
import { useUnits } from '@/core/useUnits'
import { capitalizeAllWords } from '@/i18n/capitalize'
import { t } from '@/i18n/i18n'
import { inCapitals } from '@/i18n/inCapitals'
import { DetailBox } from '@/ui/boxes/DetailBox'
import { Button } from '@/ui/buttons/Button'
import { Flex } from '@/ui/layout/Flex'
import { Grid } from '@/ui/layout/Grid'
import { Section } from '@/ui/layout/Section'

interface AircraftActivityProps
  extends Pick<FlightAircraft, 'lastActivity' | 'lastActivityLive' | 'lastActivityLocation'>,
    Pick<FlightRecord, 'isLive'> {
  lastFlight?: LastFlight
  /**
   * Offered only while isLive holds. The wording of the location depends on lastActivityLive
   * instead.
   */
  onLocateOnMap(): void
  onLastFlightPress(): void
  onSeeAircraftActivity(): void
}

/** Where an aircraft is or was last, and the flight before. */
export function AircraftActivity({
  isLive,
  lastActivity,
  lastActivityLive,
  lastActivityLocation,
  lastFlight,
  onLocateOnMap,
  onLastFlightPress,
  onSeeAircraftActivity,
}: AircraftActivityProps) {
  const lastFlightText = useLastFlightText(lastFlight)
  // Either code is enough to make the previous flight pressable. The empty object covers a missing
  // flight.
  const { icao, iata } = lastFlight?.flightNumber ?? {}
  // France becomes "In flight - Near France" while the activity is live and stays "France"
  // otherwise. Without a location the box falls back to its dashes.
  const location =
    lastActivityLocation && lastActivityLive
      ? `${t('inFlightNear')} ${lastActivityLocation}`
      : lastActivityLocation
  return (
    <Section title={t('aircraftActivity')}>
      <Grid>
        <DetailBox label={t('lastActivity')} value={lastActivity} placeholder="--" />
        <DetailBox
          label={t('lastKnownLocation')}
          value={location}
          placeholder="--"
          trim={false}
          onPress={isLive ? onLocateOnMap : undefined}
        />
        <DetailBox
          label={capitalizeAllWords(t('previousFlight'))}
          value={lastFlightText}
          placeholder={inCapitals(t('nA'))}
          trim={false}
          onPress={icao || iata ? onLastFlightPress : undefined}
        />
      </Grid>
      <Flex pt="$2">
        <Button size="lg" onPress={onSeeAircraftActivity}>
          {t('seeAircraftActivity')}
        </Button>
      </Flex>
    </Section>
  )
}

function useLastFlightText(flight: LastFlight | undefined) {
  // The hook has to run before the early return, as React needs the same hooks on each render.
  const { designator } = useUnits()
  if (!flight) return undefined
  const { origin, destination, arrival } = flight
  const unknown = inCapitals(t('nA'))
  const route = t('routeLabel', {
    origin: designator(origin.icao, origin.iata) || unknown,
    destination: designator(destination.icao, destination.iata) || unknown,
  })
  // LIS and LHR with the status "Landed 2h ago" give "LIS to LHR, Landed 2h ago". With neither
  // airport known and no status it reads "N/A to N/A".
  return arrival.status ? `${route}, ${arrival.status}` : route
}
