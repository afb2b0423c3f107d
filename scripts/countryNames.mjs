// Writes the country names of all languages of the app into src/i18n/countries/data. The app keeps them as files,
// since the engines of phones may not know them.
import { readFileSync, writeFileSync } from 'node:fs'

const root = new URL('../', import.meta.url)
const languages = ['en', 'de', 'es', 'fr', 'hi', 'id', 'ja', 'ko', 'pt', 'ru', 'tr', 'zh']
const codes = readFileSync(new URL('src/api/reference/countryFlags.ts', root), 'utf8')
  .match(/(?<=^ {2})\w{2}(?=: require)/gm)
  .map(code => code.toUpperCase())

for (const language of languages) {
  const names = new Intl.DisplayNames(language, { type: 'region', fallback: 'none' })
  const table = Object.fromEntries(codes.map(code => [code, names.of(code)]))
  const file = new URL(`src/i18n/countries/data/${language}.json`, root)
  writeFileSync(file, `${JSON.stringify(table, null, 1)}\n`)
}
