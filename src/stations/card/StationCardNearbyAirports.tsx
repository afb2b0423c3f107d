/*
 * Lists the airports near the station in a table, each with its distance in the user's units.
 */
import { geoUnits } from '@/format/geoUnits'
import { t } from '@/i18n/i18n'
import { useSelector } from '@/store/hooks'
import { StatsTable } from '@/ui/boxes/StatsTable'
import { Section } from '@/ui/layout/Section'
import { AirportCell } from '@/ui/rows/AirportCell'
import { Figure } from '@/ui/text/Figure'
import type { StationRecord } from './stationRecord'

export function StationCardNearbyAirports({ station: { nearbyAirports = [] } }: { station: StationRecord }) {
  const units = useSelector(state => state.settings.units)
  // Leaves the title out too when there are no airports.
  if (!nearbyAirports.length) return null
  // The distance is divided by 1000 to give kilometres, so 12500 goes in as 12.5 km. It is
  // compared with undefined because a distance of 0 is a valid figure that a truth test would
  // drop.
  return (
    <Section title={t('nearbyAirports')}>
      <StatsTable
        columns={{ airport: t('airport'), distance: t('distance') }}
        data={nearbyAirports.map(
          ({ icao = '', name = '', countryCode, country = '', distance, ...airport }) => ({
            airport: <AirportCell icao={icao} name={name} country={countryCode || country} {...airport} />,
            distance: (
              <Figure>
                {distance !== undefined &&
                  geoUnits.convertDistance({ orgValue: distance / 1000, orgUnit: 'km', units })}
              </Figure>
            ),
          }),
        )}
      />
    </Section>
  )
}
