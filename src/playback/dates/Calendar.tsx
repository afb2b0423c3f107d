/*
 * Draws the month of activeDate as a grid under the weekday names and marks the day of value. It
 * holds no state: presses on a day, the month or the time go to the owner, whose new props then
 * redraw it.
 */
import { useMemo } from 'react'
import { Pressable, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Button } from '@/ui/buttons/Button'
import { CaretExpand } from '@/ui/icons/icons'
import { Flex } from '@/ui/layout/Flex'
import { B2, B3 } from '@/ui/text/Type'
import type { DateBox } from './dateBox'
import {
  type CalendarConfig,
  type DateText,
  getDay,
  getFormatted,
  getMonthDays,
  getMonthYearText,
  getTime,
} from './dates'

/**
 * The two can differ: value decides which day is marked, activeDate which month and time are on
 * show. Turning to another month therefore need not change the choice.
 */
interface CalendarProps extends Pick<DateBox, 'value' | 'activeDate'> {
  config: CalendarConfig
  onMonthPress(): void
  onTimePress(): void
  onDayPress(date: DateText): void
}

/** A month of days to pick from, under the ways to another month and another time. */
export function Calendar({
  value,
  activeDate,
  config,
  onMonthPress,
  onTimePress,
  onDayPress,
}: CalendarProps) {
  // An empty entry still gets its cell, which keeps the days under their weekday names. The config
  // has to stay the same object between renders, or the month is worked out each time.
  const days = useMemo(() => getMonthDays(activeDate, config), [activeDate, config])
  const selectedDay = getDay(getFormatted(value))
  return (
    <Flex gap="$3">
      <Flex row justify="space-between" gap="$2">
        <Button variant="outlined" icon={CaretExpand} onPress={onMonthPress}>
          {getMonthYearText(activeDate)}
        </Button>
        <Button variant="outlined" icon={CaretExpand} onPress={onTimePress}>
          {`${getTime(activeDate)} UTC`}
        </Button>
      </Flex>
      <View style={styles.grid}>
        {config.dayNamesShort.map(name => (
          <B3 key={name} weak align="center" style={styles.cell}>
            {name}
          </B3>
        ))}
        {days.map((entry, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a place in the month.
          <View key={index} style={[styles.cell, styles.square]}>
            {entry && (
              <Pressable
                accessibilityRole="button"
                aria-pressed={getDay(entry.date) === selectedDay}
                disabled={entry.disabled}
                onPress={() => onDayPress(entry.date)}
                style={styles.day(getDay(entry.date) === selectedDay, entry.disabled)}
              >
                <B2 color={getDay(entry.date) === selectedDay ? 'primary' : undefined}>{entry.day}</B2>
              </Pressable>
            )}
          </View>
        ))}
      </View>
    </Flex>
  )
}

/**
 * Names and days share one cell width of a seventh, about 14.29%, so the wrapping row breaks after
 * seven and the columns line up.
 */
const styles = StyleSheet.create(({ colors }) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: `${100 / 7}%` },
  square: { aspectRatio: 1, padding: 3 },
  // The two looks are independent: a selected day that is disabled keeps its tint and fades to
  // 0.3.
  day: (isSelected: boolean, isDisabled: boolean) => ({
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 999,
    backgroundColor: isSelected ? colors.primary.$20 : 'transparent',
    opacity: isDisabled ? 0.3 : 1,
  }),
}))
