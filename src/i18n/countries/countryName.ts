import en from './data/en.json'

type CountryNameTable = Record<string, string>

const tables: Record<string, CountryNameTable> = { en }

const otherTables: Record<string, () => Promise<{ default: CountryNameTable }>> = {
  de: () => import('./data/de.json'),
  es: () => import('./data/es.json'),
  fr: () => import('./data/fr.json'),
  hi: () => import('./data/hi.json'),
  id: () => import('./data/id.json'),
  ja: () => import('./data/ja.json'),
  ko: () => import('./data/ko.json'),
  pt: () => import('./data/pt.json'),
  ru: () => import('./data/ru.json'),
  tr: () => import('./data/tr.json'),
  zh: () => import('./data/zh.json'),
}

/** Fetches the names in a language, which come together with its texts. */
export async function loadCountryNames(language: string) {
  if (Object.hasOwn(otherTables, language)) tables[language] ??= (await otherTables[language]!()).default
}

/** The name of a country in English or in a language that is loaded. */
export function countryName(code: string, language: string): string | undefined {
  const table = Object.hasOwn(tables, language) ? tables[language]! : {}
  const key = code.toUpperCase()
  return Object.hasOwn(table, key) ? table[key] : undefined
}
