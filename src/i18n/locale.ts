/*
 * Turns language settings and device locales into the codes that texts and dates work with, and
 * lists the languages to choose from. The imports register their locales with dayjs as a side
 * effect; without one, `dayjs.locale` would keep the locale it had. English is built into dayjs
 * and needs no import.
 */
import 'dayjs/locale/de'
import 'dayjs/locale/es'
import 'dayjs/locale/fr'
import 'dayjs/locale/hi'
import 'dayjs/locale/id'
import 'dayjs/locale/ja'
import 'dayjs/locale/ko'
import 'dayjs/locale/pt'
import 'dayjs/locale/ru'
import 'dayjs/locale/tr'
import 'dayjs/locale/zh-cn'
import { device } from '@/platform/device'
import type { TextKey } from './i18n'

/** "pt_BR" */
const deviceLocale = device.localeIdentifier

/**
 * Its keys decide which languages `trimmedLocale` lets through; a language left out here gets
 * English dates.
 */
const countryLangName: Record<string, string> = {
  en: 'english',
  es: 'spanish',
  fr: 'french',
  pt: 'portuguese',
  de: 'german',
  ru: 'russian',
  zh: 'chinese',
  ja: 'japanese',
  ko: 'korean',
  hi: 'hindi',
  id: 'indonesian',
  tr: 'turkish',
}

/** The language that the app works in: the setting, or the device's language. */
export function getAffectiveLocale(setting: string): string {
  if (setting !== 'default') return setting
  // "pt_BR" becomes "pt"; the region plays no part.
  const language = deviceLocale.slice(0, 2)
  return language === 'in' ? 'id' : language // Android's former code of Indonesian
}

/** The locale of the date formatter for a language. */
export function trimmedLocale(code: string): string {
  // Chinese comes first because dayjs registers it as "zh-cn", a name that the two letters below
  // could not give.
  if (code === 'zh') return 'zh-cn'
  const language = code.slice(0, 2)
  // "de" passes and "it" becomes "en". `hasOwn` keeps inherited names from counting as languages.
  return Object.hasOwn(countryLangName, language) ? language : 'en'
}

interface SupportedLanguage {
  id: number
  label: TextKey
  code: string
  text?: string // the language's own name
}

/** The languages on offer, the device's language first. */
export const supportedLanguages: SupportedLanguage[] = [
  { id: 1, label: 'defaultLangName', code: 'default' },
  { id: 6, label: 'germanLangName', code: 'de', text: 'Deutsch' },
  { id: 2, label: 'englishLangName', code: 'en', text: 'English' },
  { id: 3, label: 'spanishLangName', code: 'es', text: 'Español' },
  { id: 4, label: 'frenchLangName', code: 'fr', text: 'Français' },
  { id: 11, label: 'hindiLangName', code: 'hi', text: 'हिन्दी' },
  { id: 12, label: 'indonesianLangName', code: 'id', text: 'Indonesia' },
  { id: 9, label: 'japaneseLangName', code: 'ja', text: '日本語' },
  { id: 10, label: 'koreanLangName', code: 'ko', text: '한국어' },
  { id: 5, label: 'portugueseLangName', code: 'pt', text: 'Português' },
  { id: 7, label: 'russianLangName', code: 'ru', text: 'русский' },
  { id: 13, label: 'turkishLangName', code: 'tr', text: 'Türkçe' },
  { id: 8, label: 'chineseLangName', code: 'zh', text: '中文' },
]
