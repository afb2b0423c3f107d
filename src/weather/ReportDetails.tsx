/*
 * Lays out the body of a weather report: a restriction as titled sections, a strike as rows of
 * label and value. Times of both go through timeText, and pairs such as validity or altitude go
 * through span, which gives the two lines of a section.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/i18n/i18n'
import { inCapitals } from '@/i18n/inCapitals'
import { withColon } from '@/i18n/withColon'
import type { Restriction, Strike } from '@/map/weatherReports'
import { Text } from '@/platform/text'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { commonStyles } from '@/ui/alwaysLight/styles'
import { utcText } from './utcText'

/**
 * A missing time becomes a text too, so a validity without an end still shows both of its lines.
 */
const timeText = (time?: string) => (time ? `${utcText(time)} UTC` : inCapitals(t('nA')))

export function RestrictionDetails({ restriction }: { restriction: Restriction }) {
  // Validity and raw text show for every restriction, the other sections only when there is
  // something to show. The double negation matters: a bare empty string between views would be
  // rendered as text outside a Text, which React Native refuses.
  const { issueTime, valid_begin, valid_end, modified, altitude, comment, text } = restriction
  return (
    <View style={styles.sections}>
      {!!issueTime && <Section title={t('issueTime')} lines={[timeText(issueTime)]} />}
      <Section title={t('validity')} lines={span(timeText(valid_begin), timeText(valid_end))} />
      {!!modified && <Section title={t('modified')} lines={[timeText(modified)]} />}
      {!!altitude && (
        <Section title={t('altitudeCap')} lines={span(limit(altitude.min), limit(altitude.max))} />
      )}
      {!!comment && <Section title={t('comment')} lines={[comment]} />}
      <Section title={t('rawText')} lines={[text]} />
    </View>
  )
}

/**
 * A bound of value 500 and units FT reads "500FT". A missing one gives an empty text, so span
 * keeps its label with nothing behind it.
 */
const limit = (bound?: { value: number; units: string }) => (bound ? `${bound.value}${bound.units}` : '')
const span = (from: string, to: string) => [`${withColon(t('from'))} ${from}`, `${withColon(t('to'))} ${to}`]

/**
 * The text of a line is also its key, so the lines of one section have to differ. Those of span do
 * so by their labels, even when both times are the same.
 */
const Section = ({ title, lines }: { title: string; lines: string[] }) => (
  <View style={styles.lines}>
    <Text style={[commonStyles.textMMBoldSBlack, styles.band]}>{title}</Text>
    {lines.map(line => (
      <Text key={line} style={[commonStyles.text, styles.line]}>
        {line}
      </Text>
    ))}
  </View>
)

export const StrikeDetails = ({ strike }: { strike: Strike }) => (
  <View style={styles.lines}>
    <Row label={t('intensity')}>{strike.intensity}</Row>
    <Row label={t('multiplicity')}>{strike.multiplicity}</Row>
    <Row label={t('obsTime')}>{timeText(strike.time)}</Row>
  </View>
)

const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Text style={commonStyles.textMMBoldSBlack}>{withColon(label)}</Text>
    <Text style={[commonStyles.text, styles.value]}>{children}</Text>
  </View>
)

/**
 * The shrinking value lets a long text wrap beside its label instead of running out of the row.
 */
const styles = StyleSheet.create({
  sections: { gap: 10 },
  lines: { gap: 5 },
  band: {
    paddingHorizontal: 5,
    paddingVertical: 2,
    color: fixedPalette.white,
    backgroundColor: fixedPalette.darkGray,
  },
  line: { marginHorizontal: 5 },
  row: { flexDirection: 'row', alignItems: 'baseline', gap: 5 },
  value: { flexShrink: 1 },
})
