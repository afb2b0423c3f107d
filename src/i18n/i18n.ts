import dayjs from 'dayjs'
import { cloneElement, isValidElement, type ReactNode } from 'react'
import { buildConfig } from '@/platform/buildConfig'
import { crashReporter } from '@/platform/crashReporter'
import { pageLanguage } from '@/platform/pageLanguage'
import { requestLanguage } from '@/platform/requestLanguage'
import { loadCountryNames } from './countries/countryName'
import { fillIn } from './fillIn'
import { en, type TranslationTable } from './languages/en'
import { trimmedLocale } from './locale'

export type TextKey = keyof typeof en
export type TextValues = Record<string, unknown>

// Only the language of the user is fetched.
const languageTables: Record<string, () => Promise<TranslationTable>> = {
  en: async () => en,
  de: async () => (await import('./languages/de')).de,
  pt: async () => (await import('./languages/pt')).pt,
  fr: async () => (await import('./languages/fr')).fr,
  es: async () => (await import('./languages/es')).es,
  zh: async () => (await import('./languages/zh')).zh,
  hi: async () => (await import('./languages/hi')).hi,
  id: async () => (await import('./languages/id')).id,
  ja: async () => (await import('./languages/ja')).ja,
  ko: async () => (await import('./languages/ko')).ko,
  ru: async () => (await import('./languages/ru')).ru,
  tr: async () => (await import('./languages/tr')).tr,
}

let wanted = 'en'
let language = 'en'
let table: Partial<TranslationTable> = en
const listeners = new Set<() => void>()

/** Nobody asks for texts again later: a moment's fault must not cost a whole visit its language. */
const inTwoTries = <T>(load: () => Promise<T>) => load().catch(load)

async function fetchTable(code: string): Promise<TranslationTable | undefined> {
  if (!Object.hasOwn(languageTables, code)) return undefined
  try {
    const [texts] = await Promise.all([
      inTwoTries(languageTables[code]!),
      inTwoTries(() => loadCountryNames(code)),
    ])
    return texts
  } catch (error) {
    crashReporter.recordError(error)
    return undefined
  }
}

/**
 * Makes a language the active one, for texts and dates alike. The former one stays until the new texts are there;
 * where there are none, the app is English in everything.
 */
export async function loadLanguage(code: string): Promise<void> {
  wanted = code
  requestLanguage.code = code
  if (code === language) return
  const texts = await fetchTable(code)
  if (wanted !== code) return // the user has chosen another one meanwhile
  language = texts ? code : 'en'
  table = texts ?? en
  dayjs.locale(trimmedLocale(language))
  pageLanguage.set(language)
  for (const listener of [...listeners]) listener()
}

/** The texts now shown, and word of each change, for those who have to draw them anew. */
export const activeTexts = {
  get: () => table,
  onChange(listener: () => void) {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  },
}

function textIn(texts: Partial<TranslationTable>, key: string) {
  const text = Object.hasOwn(texts, key) ? texts[key as TextKey] : undefined
  return typeof text === 'string' ? text : undefined
}

const exists = (key: string): key is TextKey => textIn(table, key) !== undefined || Object.hasOwn(en, key)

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
