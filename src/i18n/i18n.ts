import { cloneElement, isValidElement, type ReactNode } from 'react'
import { buildConfig } from '@/platform/buildConfig'
import { en } from './languages/en'

export type TextKey = keyof typeof en
export type TranslationTable = Partial<Record<TextKey, string>>
export type TextValues = Record<string, unknown>

// A language is read from the bundle when it is first chosen.
const languageTables: Record<string, () => TranslationTable> = {
  en: () => en,
  de: () => require('./languages/de').de,
  pt: () => require('./languages/pt').pt,
  fr: () => require('./languages/fr').fr,
  es: () => require('./languages/es').es,
  zh: () => require('./languages/zh').zh,
  hi: () => require('./languages/hi').hi,
  id: () => require('./languages/id').id,
  ja: () => require('./languages/ja').ja,
  ko: () => require('./languages/ko').ko,
  ru: () => require('./languages/ru').ru,
  tr: () => require('./languages/tr').tr,
}

let language = 'en'
let table: TranslationTable = en

/** Makes a language the active one. A code without a table shows every text in English. */
export function loadLanguage(code: string): void {
  if (code === language) return
  language = code
  table = Object.hasOwn(languageTables, code) ? languageTables[code]!() : {}
}

const textIn = (texts: TranslationTable, key: string) =>
  Object.hasOwn(texts, key) ? texts[key as TextKey] : undefined

const exists = (key: string): key is TextKey => textIn(table, key) !== undefined || Object.hasOwn(en, key)

/** Fills `{{name}}` in one pass, so that nothing in a value is taken for a placeholder. */
export const fillIn = (text: string, values: TextValues = {}): string =>
  text.replace(/\{\{(\w+)\}\}/g, (placeholder, name) =>
    Object.hasOwn(values, name) && values[name] !== undefined ? String(values[name]) : placeholder,
  )

/** The text with an element in place of each tag such as `<appSettings>`. */
function withElements(text: string, values: TextValues): ReactNode[] {
  return text
    .split(/<(\w+)>/)
    .map((piece, index) => {
      if (index % 2 === 0) return fillIn(piece, values)
      const element = Object.hasOwn(values, piece) ? values[piece] : undefined
      return isValidElement(element) ? cloneElement(element, { key: piece }) : `<${piece}>`
    })
    .filter(piece => piece !== '')
}

type ElementOptions = TextValues & { postProcess: 'elementPostprocessor' | 'reactPostprocessor' }

/**
 * The text of a key in the active language, else in English, else the key itself. A placeholder without a
 * value stays as written. With `postProcess`, elements among the values replace the tags of their names.
 */
export function t(key: TextKey, options: ElementOptions): ReactNode[]
export function t(key: TextKey, values?: TextValues): string
export function t(key: TextKey, values?: TextValues): string | ReactNode[] {
  const text = textIn(table, key) ?? textIn(en, key)
  if (text === undefined) {
    if (buildConfig.get('DISABLE_I18N_DEBUG') !== 'true') console.debug(`No text for "${key}"`)
    return key
  }
  if (!values) return text
  return values.postProcess ? withElements(text, values) : fillIn(text, values)
}

const i18n = {
  t,
  /** Tells whether a key made from data has a text. */
  exists,
  get language() {
    return language
  },
}
export default i18n
