import i18n from '@/i18n/i18n'
import { toFirstUpperCase } from '@/i18n/inCapitals'

/** First letter in upper case, the rest in lower case. */
export const capitalize = (text: string) => toFirstUpperCase(text.charAt(0) + text.slice(1).toLowerCase())

const raiseUnlessAnd = (word: string) => (word === 've' ? word : toFirstUpperCase(word))

/** As titles and labels are written: English and Turkish raise each word, other languages only the first one. */
export function capitalizeAllWords(text: string) {
  const words = text.split(/\s/)
  if (i18n.language === 'en') return words.map(capitalize).join(' ')
  return i18n.language === 'tr' ? words.map(raiseUnlessAnd).join(' ') : toFirstUpperCase(text)
}
