/*
 * Shows two sections of the same build, one for the day and one for the month. Both take their
 * date from lastUpdate and not from their own summary, so a date can appear although the counts
 * are missing. The counts become texts in one call for each section, and the boxes then pick their
 * field.
 */
import type { PacketSummary, StationStatistics } from '@/contract/stations'
import { t } from '@/i18n/i18n'
import { DetailBox } from '@/ui/boxes/DetailBox'
import { Grid } from '@/ui/layout/Grid'
import { Section } from '@/ui/layout/Section'
import { packetTexts } from './statistics'

interface StationStatsSummaryProps {
  statistics: StationStatistics
  /** Dates the page. */
  lastUpdate?: PacketSummary
}

/** What the station has received today and this month. */
export function StationStatsSummary({ statistics: { day, month }, lastUpdate }: StationStatsSummaryProps) {
  // "2025-01-06 14:05:00+00" gives "2025-01-06" for the day, and its first seven characters,
  // "2025-01", for the month. Without lastUpdate both stay undefined.
  const date = lastUpdate?.data_timestamp.split(' ')[0]
  return (
    <>
      <PacketsSection title={t('daySummary')} date={date} summary={day} />
      <PacketsSection title={t('monthSummary')} date={date?.slice(0, 7)} summary={month} />
    </>
  )
}

/**
 * The summary may be missing. The section keeps all its boxes even then, so the page has the same
 * shape with and without data.
 */
function PacketsSection({ title, date, summary }: { title: string; date?: string; summary?: PacketSummary }) {
  const texts = packetTexts(summary)
  // Read once, as all seven boxes share it.
  const placeholder = t('nA')
  return (
    <Section title={title}>
      <Grid>
        <DetailBox label={t('lastUpdate')} value={date} placeholder={placeholder} />
        <Grid.Row>
          <DetailBox label={t('mlatPackets')} value={texts.mlat_packets} placeholder={placeholder} />
          <DetailBox label={t('uatPackets')} value={texts.uat_packets} placeholder={placeholder} />
        </Grid.Row>
        <Grid.Row>
          <DetailBox label={t('flightPackets')} value={texts.acft_packets} placeholder={placeholder} />
          <DetailBox
            label={t('packetsWithPosition')}
            value={texts.position_packets}
            placeholder={placeholder}
          />
        </Grid.Row>
        <Grid.Row>
          <DetailBox label={t('totalPackets')} value={texts.rpi_packets} placeholder={placeholder} />
          <DetailBox label={t('bandwidth')} value={texts.rpi_bytes} placeholder={placeholder} />
        </Grid.Row>
      </Grid>
    </Section>
  )
}
