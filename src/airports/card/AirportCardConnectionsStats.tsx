/*
 * Turns the yearly counts per connected airport into a table of average movements a day, with
 * missing statistics giving an empty table.
 */
import type { AirportStatistics } from '@/contract/airports'
import { round } from '@/format/round'
import { t } from '@/i18n/i18n'
import { numberText } from '@/i18n/numberText'
import { StatsTable } from '@/ui/boxes/StatsTable'
import { Section } from '@/ui/layout/Section'
import { AirportCell } from '@/ui/rows/AirportCell'
import { Figure } from '@/ui/text/Figure'

// A flight between two airports counts at both.
const movementsPerDay = (count = 0) => round((count * 0.5) / 365, 1)

export interface StatisticsProps {
  statistics?: AirportStatistics
  onRetry?(): void
}

export const AirportCardConnectionsStats = ({ statistics, onRetry }: StatisticsProps) => (
  <Section title={t('airportConnections')}>
    <StatsTable
      limit={5}
      onRetry={onRetry}
      columns={{ airport: t('airport'), movements: t('avgMovsDay') }}
      data={(statistics?.airports ?? []).map(({ count, ...airport }) => {
        // The average is rounded to one decimal before it is compared: a count of 36 gives 0.049,
        // becomes 0 and shows as <0.1, while 37 gives 0.051 and shows as 0.1.
        const average = movementsPerDay(count)
        return {
          airport: <AirportCell {...airport} />,
          movements: <Figure>{Number(average) < 0.1 ? `<${numberText(0.1)}` : numberText(average)}</Figure>,
        }
      })}
    />
  </Section>
)
