type CountryNameTable = Record<string, string>

// A table is read from the bundle when it is first needed.
const tables: Record<string, () => CountryNameTable> = {
  en: () => require('./data/en.json'),
  de: () => require('./data/de.json'),
  es: () => require('./data/es.json'),
  fr: () => require('./data/fr.json'),
  hi: () => require('./data/hi.json'),
  id: () => require('./data/id.json'),
  ja: () => require('./data/ja.json'),
  ko: () => require('./data/ko.json'),
  pt: () => require('./data/pt.json'),
  ru: () => require('./data/ru.json'),
  tr: () => require('./data/tr.json'),
  zh: () => require('./data/zh.json'),
}

/** The name of a country in one of the app's languages. */
export function countryName(code: string, language: string): string | undefined {
  const table = Object.hasOwn(tables, language) ? tables[language]!() : {}
  const key = code.toUpperCase()
  return Object.hasOwn(table, key) ? table[key] : undefined
}
