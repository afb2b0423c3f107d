import { asSentence } from '@/i18n/asSentence'
import { fillIn } from '@/i18n/fillIn'
import { de } from '@/i18n/languages/de'
import { en } from '@/i18n/languages/en'
import { es } from '@/i18n/languages/es'
import { fr } from '@/i18n/languages/fr'
import { hi } from '@/i18n/languages/hi'
import { id } from '@/i18n/languages/id'
import { ja } from '@/i18n/languages/ja'
import { ko } from '@/i18n/languages/ko'
import { pt } from '@/i18n/languages/pt'
import { ru } from '@/i18n/languages/ru'
import { tr } from '@/i18n/languages/tr'
import { zh } from '@/i18n/languages/zh'

const tables = { de, en, es, fr, hi, id, ja, ko, pt, ru, tr, zh }
export type Language = keyof typeof tables
export type TextKey = keyof typeof en

/** The language that a request asks for by its code; English where the app has no such language. */
export const languageOf = (code: unknown): Language =>
  typeof code === 'string' && Object.hasOwn(tables, code) ? (code as Language) : 'en'

// The map asks for the same few texts of a thousand flights.
const sentences = new Map<string, string>()

function sentence(key: TextKey, language: Language) {
  const name = `${language} ${key}`
  const known = sentences.get(name)
  if (known !== undefined) return known
  const made = asSentence(tables[language][key].trim(), language)
  sentences.set(name, made)
  return made
}

/** A text of the app as its table has it. */
export const textIn = (language: Language, key: TextKey, values?: Record<string, unknown>) =>
  fillIn(tables[language][key], values)

/** A text of the app as a sentence begins. */
export const say = (language: Language, key: TextKey, values?: Record<string, unknown>) =>
  fillIn(sentence(key, language), values)
