/*
 * Lists the flights a station heard last with hex, callsign and time, and below them the time of
 * the last update. Either part can be missing: without flights the whole table goes, its head
 * included, and without lastUpdate its row goes. Head and rows take their widths from the same
 * list of columns, which keeps them aligned.
 */
import { StyleSheet } from 'react-native-unistyles'
import type { PacketSummary, StationStatistics } from '@/contract/stations'
import { t } from '@/i18n/i18n'
import { withColon } from '@/i18n/withColon'
import { CodeMessageBox } from '@/ui/boxes/CodeMessageBox'
import { Flex } from '@/ui/layout/Flex'
import { Section } from '@/ui/layout/Section'
import { B4 } from '@/ui/text/Type'
import { DateView } from './DateView'

interface StationStatsFlightsProps {
  statistics: StationStatistics
  /**
   * Only its timestamp is used here.
   */
  lastUpdate?: PacketSummary
}

/** The flights that the station heard last. */
export const StationStatsFlights = ({
  statistics: { lastFlights = [] },
  lastUpdate,
}: StationStatsFlightsProps) => (
  <Section title={t('lastTrackedFlights', { number: 20 })}>
    <CodeMessageBox style={styles.box}>
      {lastFlights.length > 0 && (
        <Flex role="table">
          <Flex role="row" row align="center" style={styles.head}>
            {[t('hex'), t('callsign'), t('dateTime')].map((title, column) => (
              <B4 key={title} role="columnheader" color="stroke.strong" style={columns[column]}>
                {title}
              </B4>
            ))}
          </Flex>
          {lastFlights.map(({ hex, callsign, data_timestamp }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: an aircraft may be heard on two flights.
            <Flex key={index} role="row" row align="center" style={styles.row(index > 0)}>
              <B4 role="cell" style={columns[0]}>
                {hex}
              </B4>
              <B4 role="cell" style={columns[1]}>
                {callsign}
              </B4>
              <Flex role="cell" style={columns[2]}>
                <DateView data_timestamp={data_timestamp} />
              </Flex>
            </Flex>
          ))}
        </Flex>
      )}
      {lastUpdate && (
        <Flex row align="center" style={styles.row(lastFlights.length > 0)}>
          <B4 color="stroke.strong">{`${withColon(t('lastUpdate'))} `}</B4>
          <DateView data_timestamp={lastUpdate.data_timestamp} />
        </Flex>
      )}
    </CodeMessageBox>
  </Section>
)

/**
 * The order must match that of the titles and cells, which pick their width by index. The widths
 * add up to 100%, but hex never gets below 52: in a table 320 wide, 12.5% would be 40, so the sum
 * is 12 too much and the callsign can shrink by that.
 */
const columns = [
  { width: '12.5%', minWidth: 52 },
  { width: '50%', flexShrink: 1 },
  { width: '37.5%' },
] as const

const styles = StyleSheet.create(({ colors, spacing }) => ({
  box: { paddingVertical: spacing.$1, gap: 0 },
  head: { height: 28 },
  // The row of the last update uses this too and has a line only when flights stand above it.
  row: (hasLine: boolean) => ({
    minHeight: 32,
    borderTopWidth: hasLine ? 1 : 0,
    borderTopColor: colors.stroke.weak,
  }),
}))
