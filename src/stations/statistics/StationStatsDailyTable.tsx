/*
 * Draws a table with one column for each day and one row for each kind of count. The texts of a
 * day are made once and every row then picks its own field from them, with a placeholder where
 * there is none. Without packets only the row labels remain.
 */
import { StyleSheet } from 'react-native-unistyles'
import type { Packets, StationStatistics } from '@/contract/stations'
import { t } from '@/i18n/i18n'
import { CodeMessageBox } from '@/ui/boxes/CodeMessageBox'
import { Flex } from '@/ui/layout/Flex'
import { Section } from '@/ui/layout/Section'
import { B4 } from '@/ui/text/Type'
import { packetTexts } from './statistics'

/**
 * A function and not a constant, so that t() runs at each render and not once when the module
 * loads. The order here is the order of the rows.
 */
const rows = (): [field: keyof Packets, label: string][] => [
  ['acft_packets', 'ADSB'],
  ['mlat_packets', 'MLAT'],
  ['uat_packets', 'UAT'],
  ['rpi_packets', t('total')],
  ['position_packets', t('withPosition')],
  ['rpi_bytes', t('bytes')],
]

/** What the station received on each of the last days. */
export function StationStatsDailyTable({ statistics: { packets = [] } }: { statistics: StationStatistics }) {
  // The date also serves as the key of the column, so each day may come only once.
  const days = packets.map(day => ({ date: day.date, texts: packetTexts(day) }))
  return (
    <Section title={t('statistics')}>
      <CodeMessageBox style={styles.box}>
        <Flex role="table">
          <Flex role="row" row align="center" justify="end" style={styles.head}>
            {days.map(({ date }) => (
              <B4 key={date} role="columnheader" align="center" color="stroke.strong" style={styles.day}>
                {date}
              </B4>
            ))}
          </Flex>
          {rows().map(([field, label], index) => (
            <Flex key={field} role="row" row align="center" style={styles.row(index > 0)}>
              <B4 bold role="rowheader" style={styles.label}>
                {label}
              </B4>
              {days.map(({ date, texts }) => (
                <B4 key={date} role="cell" align="center" style={styles.day}>
                  {texts[field] ?? t('nA')}
                </B4>
              ))}
            </Flex>
          ))}
        </Flex>
      </CodeMessageBox>
    </Section>
  )
}

/**
 * The label takes what the days leave: three days of 25% leave it a quarter. The head has no label
 * cell and is pushed to the end, which puts the dates above their columns.
 */
const styles = StyleSheet.create(({ colors, spacing }) => ({
  box: { paddingVertical: spacing.$1 },
  head: { height: 28 },
  // Index 0 gets no line and index 1 gets one, so lines stand only between rows.
  row: (hasLine: boolean) => ({
    minHeight: 36,
    borderTopWidth: hasLine ? 1 : 0,
    borderTopColor: colors.stroke.weak,
  }),
  label: { flex: 1 },
  day: { width: '25%' },
}))
