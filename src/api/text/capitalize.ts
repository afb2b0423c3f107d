import i18n from '@/i18n/i18n'
import { toFirstUpperCase } from '@/i18n/inCapitals'

/** First letter in upper case, the rest in lower case. */
export const capitalize = (text: string) => toFirstUpperCase(text.charAt(0) + text.slice(1).toLowerCase())

/** As titles and labels are written: English raises each word, other languages only the first one. */
export const capitalizeAllWords = (text: string) =>
  i18n.language === 'en' ? text.split(/\s/).map(capitalize).join(' ') : toFirstUpperCase(text)
