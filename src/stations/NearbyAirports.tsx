/*
 * Draws a titled table with a row for each airport it is given, in the order of the list.
 */
import type { ComponentProps } from 'react'
import { useUnits } from '@/core/useUnits'
import { t } from '@/i18n/i18n'
import { StatsTable } from '@/ui/boxes/StatsTable'
import { Section } from '@/ui/layout/Section'
import { AirportCell } from '@/ui/rows/AirportCell'
import { Figure } from '@/ui/text/Figure'

/**
 * The props of the cell and a distance, which is split off before the rest goes to the cell.
 */
interface NearbyAirport extends ComponentProps<typeof AirportCell> {
  distance?: number // metres
}

/** The airports around a place; nothing where there are none. */
export function NearbyAirports({ airports = [] }: { airports?: NearbyAirport[] }) {
  const format = useUnits()
  if (!airports.length) return null
  // Metres are formatted as kilometres: 2500 goes in as 2.5. The test against undefined lets a
  // distance of 0 be formatted too.
  return (
    <Section title={t('nearbyAirports')}>
      <StatsTable
        columns={{ airport: t('airport'), distance: t('distance') }}
        data={airports.map(({ distance, ...airport }) => ({
          airport: <AirportCell {...airport} />,
          distance: (
            <Figure>{distance !== undefined && format.distance(distance / 1000, undefined, 0)}</Figure>
          ),
        }))}
      />
    </Section>
  )
}
