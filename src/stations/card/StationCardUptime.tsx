/*
 * Shows a row of 24 hour marks for each day of uptime, and a button that opens the statistics. The
 * uptime is loaded by serial, and the grid, a failure notice with a retry, or a loader takes the
 * upper part. The button stands outside that choice, so it can be pressed in each of the three
 * states. For the grid, uptimeDays gives the status of each hour and the hour where the row ends,
 * colors maps a status to a theme path, and the styles turn that path into a colour.
 */
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import type { StationUptime } from '@/contract/stations'
import { navigate } from '@/core/navigation'
import { capitalize } from '@/i18n/capitalize'
import { t } from '@/i18n/i18n'
import { toFirstUpperCase } from '@/i18n/inCapitals'
import { numberText } from '@/i18n/numberText'
import { withColon } from '@/i18n/withColon'
import { useLoading } from '@/loading/useLoading'
import { Dot } from '@/ui/badges/Dot'
import { CodeMessageBox } from '@/ui/boxes/CodeMessageBox'
import { Button } from '@/ui/buttons/Button'
import { Loader } from '@/ui/images/Loader'
import { Flex } from '@/ui/layout/Flex'
import { B3, B4 } from '@/ui/text/Type'
import type { ColorPath } from '@/ui/theme/colors'
import { colorToHexCode } from '@/ui/theme/colors'
import type { StationRecord } from './stationRecord'
import { ajaxStationUptime, type HourStatus, uptimeDays } from './uptime'

/** When the station was heard over the last days, and the way to its statistics. */
export function StationCardUptime({ station }: { station: StationRecord }) {
  const { answer, problem, retry } = useLoading(ajaxStationUptime, station.sn)
  return (
    <Flex gap="$4">
      {answer ? (
        <UptimeGrid uptime={answer} />
      ) : problem ? (
        <CodeMessageBox>
          <Flex gap="$4" pv="$4">
            <B3 role="alert" align="center">
              {t(problem)}
            </B3>
            <Button inline variant="text" onPress={retry}>
              {t('tryAgain')}
            </Button>
          </Flex>
        </CodeMessageBox>
      ) : (
        <Loader />
      )}
      <Button
        size="lg"
        onPress={() => navigate('StationStatsPage', { title: 'statistics', stationInfo: station })}
      >
        {t('seeStatistics')}
      </Button>
    </Flex>
  )
}

/**
 * The Record type demands an entry for each status, so a new HourStatus does not compile until it
 * has one here. An empty hour has no colour: it keeps its width in the row but is not painted.
 */
const colors: Record<HourStatus, ColorPath | undefined> = {
  online: 'status.green.$100',
  noData: 'status.yellow.$100',
  offline: 'status.red.$100',
  before: 'status.neutral.$5',
  empty: undefined,
}
/**
 * These words are both keys of colors and text keys for t, so they cannot be renamed on their own.
 * Hours before the first connection are painted but not explained in the legend.
 */
const legend = ['online', 'noData', 'offline'] as const
/**
 * The order matters, as the index of a tick sets the place of its line: 06:00 at 25%, 12:00 at 50%
 * and 18:00 at 75% of the day.
 */
const ticks = ['06:00', '12:00', '18:00']

/**
 * The hours are judged against the clock at each render, and nothing here renders again just
 * because time passes. The lines come before the hours in each row, so the hours are drawn over
 * them. Without a total the heading shows "--" before the percent sign.
 */
const UptimeGrid = ({ uptime }: { uptime: StationUptime }) => (
  <CodeMessageBox style={styles.box}>
    <Flex row justify="space-between" pb="$1">
      <B4 color="stroke.strong">{t('date')}</B4>
      <B4 color="stroke.strong">{`${withColon(t('uptime'))} ${numberText(uptime.uptime ?? '--')}%`}</B4>
    </Flex>
    {uptimeDays(uptime, Date.now()).map(({ date, hours, end }) => (
      <Flex key={date} row align="center">
        <B4 bold style={styles.date}>
          {date}
        </B4>
        <View style={styles.day}>
          {ticks.map((tick, index) => (
            <View key={tick} style={styles.line(index)} />
          ))}
          {hours.map((status, hour) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the hour of the day.
            <View key={hour} style={styles.hour(colors[status], hour === 0, hour === end)} />
          ))}
        </View>
      </Flex>
    ))}
    <Flex row align="center">
      <B4 color="stroke.strong" style={styles.date}>
        {`${capitalize(t('time'))} UTC`}
      </B4>
      <Flex row justify="center" flex={1}>
        {ticks.map(tick => (
          <B4 key={tick} color="stroke.strong" align="center" style={styles.tick}>
            {tick}
          </B4>
        ))}
      </Flex>
    </Flex>
    <Flex row justify="center" gap="$4" pt="$1">
      {legend.map(status => (
        <Flex key={status} row align="center" gap="$1">
          <Dot color={colors[status]} />
          <B4>{toFirstUpperCase(t(status))}</B4>
        </Flex>
      ))}
    </Flex>
  </CodeMessageBox>
)

/**
 * The tick texts line up with the lines only while these sizes agree. Three texts of 25% each,
 * centred in the row, begin at 12.5%, so their middles fall at 25, 50 and 75%. The fixed date
 * width is used in the bottom row too and makes both start at the same point.
 */
const styles = StyleSheet.create(theme => ({
  box: { gap: 0 },
  date: { width: 64 },
  day: { flex: 1, flexDirection: 'row', alignItems: 'center', height: 20 },
  // Absolute, so that the lines take no width from the hours.
  line: (index: number) => ({
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: `${25 * (index + 1)}%`,
    width: 1,
    backgroundColor: theme.colors.stroke.weak,
  }),
  // All 24 hours share the width equally, so hour 6 begins at 6/24, which is the 25% of the first
  // line. The corners are rounded on the left of hour 0 and on the right of the end hour. Hours
  // after that one still take up their room.
  hour: (color: ColorPath | undefined, isFirst: boolean, isLast: boolean) => ({
    flex: 1,
    height: 6,
    backgroundColor: color && colorToHexCode(theme.colors, color),
    ...(isFirst && { borderTopLeftRadius: 10, borderBottomLeftRadius: 10 }),
    ...(isLast && { borderTopRightRadius: 10, borderBottomRightRadius: 10 }),
  }),
  tick: { width: '25%' },
}))
