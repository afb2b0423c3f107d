/*
 * Lists the airports near the one on the card with their distances in the user's unit, or renders
 * nothing when there are none.
 */
import { useUnits } from '@/format/useUnits'
import { t } from '@/i18n/i18n'
import { StatsTable } from '@/ui/boxes/StatsTable'
import { Section } from '@/ui/layout/Section'
import { AirportCell } from '@/ui/rows/AirportCell'
import { Figure } from '@/ui/text/Figure'
import type { CardAirport } from './airportDetails'

export function AirportCardNearbyAirports({ airport: { nearest = [] } }: { airport: CardAirport }) {
  const { distance } = useUnits()
  // Must stay below the hook, because React needs the same hooks to run on each render.
  if (!nearest.length) return null
  return (
    <Section title={t('nearbyAirports')}>
      <StatsTable
        columns={{ airport: t('airport'), distance: t('distance') }}
        data={nearest.map(airport => ({
          airport: <AirportCell {...airport} />,
          distance: <Figure>{distance(airport.distance / 1000, '--', 0)}</Figure>,
        }))}
      />
    </Section>
  )
}
