import dayjs, { type Dayjs } from 'dayjs'
import utc from 'dayjs/plugin/utc'

dayjs.extend(utc)

const options: Record<string, Intl.DateTimeFormatOptions> = {
  dddd: { weekday: 'long' },
  ddd: { weekday: 'short' },
  MMMM: { month: 'long' },
  MMM: { month: 'short' },
  MM: { day: '2-digit', month: '2-digit' }, // a date in figures alone
  DD: { day: 'numeric' },
  D: { day: 'numeric' },
  YYYY: { year: 'numeric' },
}

const formatters = new Map<string, Intl.DateTimeFormat>() // slow to make

function formatter(language: string, form: string, isUTC: boolean) {
  const key = `${language} ${form} ${isUTC}`
  const known = formatters.get(key)
  if (known) return known
  const parts = Object.assign({}, ...(form.match(/[a-z]+/gi) ?? []).map(part => options[part]))
  const made = new Intl.DateTimeFormat(language, { ...parts, timeZone: isUTC ? 'UTC' : undefined })
  formatters.set(key, made)
  return made
}

/**
 * A date as a language writes it, else as that of the app does. The English form, such as "MMM D, YYYY", tells what it
 * holds; words, order and signs are those of the language.
 */
export function dateText(date: Dayjs, form: string, language = dayjs.locale()): string {
  if (language === 'en') return date.format(form)
  return formatter(language, form, date.isUTC()).format(date.valueOf())
}
