import dayjs, { type Dayjs } from 'dayjs'
import localeData from 'dayjs/plugin/localeData'
import utc from 'dayjs/plugin/utc'
import { dateText } from '@/i18n/dateText'

dayjs.extend(utc)
dayjs.extend(localeData)

/** A minute in UTC, "2027/01/31 14:05". Date texts stand in the order of their times. */
export type DateText = string

export const getFormattedDate = (ms: number, format: string) => dayjs.utc(ms).format(format)
export const getFormatted = (date: number | Dayjs): DateText => dayjs.utc(date).format('YYYY/MM/DD HH:mm')
/** As the user writes it, "31/01/2027 14:05" in English. */
export function shownDate(ms: number) {
  const date = dayjs.utc(ms)
  return `${dateText(date, 'DD/MM/YYYY')} ${date.format('HH:mm')}`
}
export const getDate = (text: DateText) => dayjs.utc(text)
export const getDay = (text: DateText) => text.slice(0, 10)
export const getTime = (text: DateText) => text.slice(11)

/** What a calendar may show, and the names it shows, in the user's language. */
export interface CalendarConfig {
  dayNamesShort: string[] // from Sunday on
  monthNames: string[]
  minimumDate: DateText
  maximumDate: DateText
}

const sunday = dayjs.utc('2026-02-01')

export const getConfig = (earliest: number, latest: number): CalendarConfig => ({
  dayNamesShort: Array.from({ length: 7 }, (_, day) => dateText(sunday.add(day, 'day'), 'ddd')),
  monthNames: dayjs.months(),
  minimumDate: getFormatted(earliest),
  maximumDate: getFormatted(latest),
})

type Limits = Pick<CalendarConfig, 'minimumDate' | 'maximumDate'>

export const getMonthYearText = (text: DateText) => dateText(getDate(text), 'MMMM YYYY')

interface MonthDay {
  day: number
  date: DateText // at the time of day of the calendar
  disabled: boolean
}

/** The days of a month, after an empty entry for each weekday before its first. */
export function getMonthDays(text: DateText, { minimumDate, maximumDate }: Limits): (MonthDay | null)[] {
  const month = getDate(text)
  const before = Array.from({ length: month.date(1).day() }, () => null)
  const days = Array.from({ length: month.daysInMonth() }, (_, index) => {
    const date = getFormatted(month.date(index + 1))
    return { day: index + 1, date, disabled: date < minimumDate || date > maximumDate }
  })
  return [...before, ...days]
}

export function checkSelectMonthDisabled(
  text: DateText,
  month: number,
  { minimumDate, maximumDate }: Limits,
) {
  const first = getDate(text).date(1).month(month)
  return getFormatted(first.endOf('month')) < minimumDate || getFormatted(first) > maximumDate
}

export const checkYearDisabled = (year: number, next: boolean, { minimumDate, maximumDate }: Limits) =>
  next ? year >= getDate(maximumDate).year() : year <= getDate(minimumDate).year()

/** The same moment of another year, or the nearest that the limits allow. */
export function validYear(text: DateText, year: number, { minimumDate, maximumDate }: Limits): DateText {
  const moved = getFormatted(getDate(text).year(year))
  if (moved < minimumDate) return minimumDate
  return moved > maximumDate ? maximumDate : moved
}
