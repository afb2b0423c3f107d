/*
 * Lets the user turn to another month within the limits of config. The year and the marked month
 * come from activeDate, so there is no state here: each arrow or month sends a new activeDate up
 * through onChange and the next render shows it. Only the month on show changes this way, not a
 * chosen day.
 */
import { Pressable, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { t } from '@/i18n/i18n'
import { IconButton } from '@/ui/buttons/IconButton'
import { ChevronLeft, ChevronRight } from '@/ui/icons/icons'
import { Flex } from '@/ui/layout/Flex'
import { B1, B2 } from '@/ui/text/Type'
import { Chooser } from './Chooser'
import {
  type CalendarConfig,
  checkSelectMonthDisabled,
  checkYearDisabled,
  type DateText,
  getDate,
  getFormatted,
  validYear,
} from './dates'

interface SelectMonthProps {
  isOpen: boolean
  activeDate: DateText
  config: CalendarConfig
  onChange(activeDate: DateText): void
  onClose(): void
}

/** Another year shows at once, another month closes the chooser. */
export function SelectMonth({ isOpen, activeDate, config, onChange, onClose }: SelectMonthProps) {
  const date = getDate(activeDate)
  const year = date.year()

  // The year is passed through validYear first and the month set on its result, then turned back
  // into the text that onChange takes. The OK button comes this way too, with the month already on
  // show. The change goes out before the chooser closes.
  function choose(month: number) {
    onChange(getFormatted(getDate(validYear(activeDate, year, config)).month(month)))
    onClose()
  }

  return (
    <Chooser
      isOpen={isOpen}
      title={t('selectMonth')}
      duration={350}
      onCancel={onClose}
      onOk={() => choose(date.month())}
    >
      <Flex row center gap="$4">
        <YearButton step={-1} {...{ activeDate, config, onChange }} />
        <B1 bold>{year}</B1>
        <YearButton step={1} {...{ activeDate, config, onChange }} />
      </Flex>
      <View style={styles.months}>
        {config.monthNames.map((name, month) => {
          // Months count from 0, like the places in monthNames, so the first name has the index 0.
          const isActive = month === date.month()
          // Depends on the year on show as well, so the same month can be open in one year and
          // disabled in the next.
          const isDisabled = checkSelectMonthDisabled(activeDate, month, config)
          return (
            <Pressable
              key={name}
              accessibilityRole="button"
              aria-pressed={isActive}
              disabled={isDisabled}
              onPress={() => choose(month)}
              style={styles.month(isActive, isDisabled)}
            >
              <B2 transform="capitalize" color={isActive ? 'primary' : undefined} numberOfLines={1}>
                {name}
              </B2>
            </Pressable>
          )
        })}
      </View>
    </Chooser>
  )
}

interface YearButtonProps extends Pick<SelectMonthProps, 'activeDate' | 'config' | 'onChange'> {
  /**
   * Serves as direction and as amount: from 2024, a step of -1 shows the left arrow, is read out
   * as 2023 and asks for that year.
   */
  step: 1 | -1
}

/** Keeps its place where it leads out of the range. */
function YearButton({ step, activeDate, config, onChange }: YearButtonProps) {
  const year = getDate(activeDate).year()
  // The empty view takes the arrow's place in the row, so the year between the two does not jump
  // when a limit is reached.
  if (checkYearDisabled(year, step > 0, config)) return <View style={styles.noArrow} />
  return (
    <IconButton
      icon={step > 0 ? ChevronRight : ChevronLeft}
      accessibilityLabel={String(year + step)}
      withBackgroundColor={false}
      onPress={() => onChange(validYear(activeDate, year + step, config))}
    />
  )
}

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  noArrow: { width: 32 },
  months: { flexDirection: 'row', flexWrap: 'wrap' },
  // A third of the width puts three names in a row. As with the days, tint and fading are set
  // apart, so the active month can also look disabled.
  month: (isActive: boolean, isDisabled: boolean) => ({
    alignItems: 'center',
    width: `${100 / 3}%`,
    paddingVertical: spacing.$4,
    borderRadius: radius.box,
    backgroundColor: isActive ? colors.primary.$20 : 'transparent',
    opacity: isDisabled ? 0.3 : 1,
  }),
}))
