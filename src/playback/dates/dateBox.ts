import { type DateText, getDate, getFormatted } from './dates'

/** One end of the range, and the calendar that belongs to it. */
export interface DateBox {
  value: number // ms
  activeDate: DateText // its month and its time of day are shown
  selectedDate: DateText | '' // the day last picked
}

export const makeBox = (value: number): DateBox => ({
  value,
  activeDate: getFormatted(value),
  selectedDate: '',
})

const toMs = (text: DateText) => getDate(text).valueOf()

export const pickDay = (box: DateBox, date: DateText): DateBox => ({
  ...box,
  value: toMs(date),
  selectedDate: date,
})

/** The day stays; without a picked one it is that of the month on show. */
export function pickTime(box: DateBox, hour: number, minute: number): DateBox {
  const atTime = (text: DateText) => getFormatted(getDate(text).hour(hour).minute(minute))
  const activeDate = atTime(box.activeDate)
  const selectedDate = box.selectedDate && atTime(box.selectedDate)
  return { value: toMs(selectedDate || activeDate), activeDate, selectedDate }
}

const SHORTEST = 60_000 // ms

export const isRange = (start: number, end: number) => end - start >= SHORTEST
