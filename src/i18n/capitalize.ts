import i18n from './i18n'
import { toFirstUpperCase } from './inCapitals'

/** First letter in upper case, the rest in lower case. */
export const capitalize = (text: string) => toFirstUpperCase(text.charAt(0) + text.slice(1).toLowerCase())

const and = ['ve', 'dan'] // in Turkish and Indonesian

/** As titles and labels are written: some languages raise each word, others only the first one. */
export function capitalizeAllWords(text: string) {
  const words = text.split(/\s/)
  if (i18n.language === 'en') return words.map(capitalize).join(' ')
  if (!['tr', 'id'].includes(i18n.language)) return toFirstUpperCase(text)
  return words.map(word => (and.includes(word) ? word : toFirstUpperCase(word))).join(' ')
}
