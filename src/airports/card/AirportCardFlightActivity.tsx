/*
 * Lists the number of flights per day, turning the server's day keys into dates in the user's
 * language on the way to the table.
 */
import dayjs from 'dayjs'
import { dateText } from '@/i18n/dateText'
import { t } from '@/i18n/i18n'
import { StatsTable } from '@/ui/boxes/StatsTable'
import { Section } from '@/ui/layout/Section'
import { Figure } from '@/ui/text/Figure'
import { B3 } from '@/ui/text/Type'
import type { StatisticsProps } from './AirportCardConnectionsStats'

const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec']

/** "Mon 2025-Jan-06" in the words of the user; anything else as it is. */
function dayText(key: string) {
  // A key that does not match leaves month empty, which months does not hold, so index is -1 and
  // the key comes back unchanged.
  const [, year, month = '', day] = /^\w{3} (\d{4})-(\w{3})-(\d{2})$/.exec(key) ?? []
  const index = months.indexOf(month)
  // The index counts from 0, as Date.UTC expects. Building and reading the date in UTC keeps the
  // device's time zone from moving it to a neighbouring day.
  return index < 0 ? key : dateText(dayjs.utc(Date.UTC(Number(year), index, Number(day))), 'MMM DD, YYYY')
}

export const AirportCardFlightActivity = ({ statistics, onRetry }: StatisticsProps) => (
  <Section title={t('flightActivity')}>
    <StatsTable
      limit={5}
      onRetry={onRetry}
      columns={{ date: t('dateRange'), movements: t('movements') }}
      data={Object.entries(statistics?.flightsPerDay ?? {}).map(([key, movements]) => ({
        date: <B3 weak>{dayText(key)}</B3>,
        movements: <Figure>{movements}</Figure>,
      }))}
    />
  </Section>
)
