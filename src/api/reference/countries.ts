import { countryName } from '@/i18n/countries/countryName'
import i18n from '@/i18n/i18n'
import { countryNames } from './countryNames'
import { onFirstUse } from './onFirstUse'
import { SearchIndex } from './searchIndex'
import { stationCountries } from './stationCountries'

export interface CountryEntry {
  country_code: string // lower case
  country_name: string // English
}

/** Codes by English name, in every spelling of the servers. */
const COUNTRY_CODES: Record<string, string> = Object.fromEntries(
  Object.entries(countryNames).flatMap(([code, names]) => names.map(name => [name, code])),
)

/** The English name to show by code. */
const NORMALIZED_COUNTRY_NAMES: Record<string, string> = Object.fromEntries(
  Object.entries(countryNames).map(([code, [name]]) => [code, name]),
)

const countriesArray: CountryEntry[] = Object.entries(NORMALIZED_COUNTRY_NAMES).map(
  ([country_code, country_name]) => ({ country_code, country_name }),
)

/** Codes by country name as the lists of receiver stations write it. */
export const countriesStationsList: Record<string, string> = Object.fromEntries(
  stationCountries.map(name => [name, COUNTRY_CODES[name] ?? 'cw']), // the one spelling of Curaçao that is theirs alone
)

const ownEntry = (table: Record<string, string>, key: string) =>
  Object.hasOwn(table, key) ? table[key] : undefined

export const getCountryName = (code: string) => ownEntry(NORMALIZED_COUNTRY_NAMES, code)

/** The name of a country as the user's language has it. */
export const getLocalCountryName = (code: string) =>
  (i18n.language !== 'en' && countryName(code, i18n.language)) || getCountryName(code)

export const getCountriesTrie = onFirstUse(async () => new SearchIndex(countriesArray, ['country_name']))

/** A country, given by its English name or its code, in a language of the app; else what was given. */
export function translateCountryByName(nameOrCode: string, language = 'en'): string {
  const code = nameOrCode.length > 2 ? ownEntry(COUNTRY_CODES, nameOrCode) : nameOrCode
  return (code && countryName(code, language)) || nameOrCode
}

/** As `translateCountryByName`, in the user's language. */
export const localCountry = (nameOrCode: string) => translateCountryByName(nameOrCode, i18n.language)
