/*
 * Checks the order and grouping of airports and countries, first with one mixed list and then in
 * languages that sort or title their countries differently.
 */
import type { AirportListItem } from '@/api/reference/airports'
import { loadLanguage } from '@/i18n/i18n'
import { countryRows, groupAirports, rowsOfCountries, sortByCity } from './airportRows'

/**
 * A country has to be given for an airport to be grouped at all, but the name shown is looked up
 * by the code.
 */
const airport = (icao: string, country_code: string, country?: string, city: string | null = null) =>
  ({
    icao,
    iata: '',
    name: icao,
    lat: 0,
    lon: 0,
    fullName: icao,
    country_code,
    country,
    city,
  }) as AirportListItem

const airports = [
  airport('LPPT', 'pt', 'Portugal', 'Lisbon'),
  airport('LEMD', 'es', 'Spain', 'Madrid'),
  airport('XXXX', 'xx'),
  airport('SPJC', 'pe', 'Peru', 'Lima'),
  airport('LPPR', 'pt', 'Portugal'),
]
/**
 * Reduces each row to one text, so that order and grouping can be compared as a flat list.
 */
const texts = (rows: ReturnType<typeof countryRows>) =>
  rows.map(({ type, data }) => (type === 'title' ? data : type === 'country' ? data.countryCode : data.icao))

test('countries stand below their first letters, airports below their countries', () => {
  // XXXX has no country and drops out. Peru and Portugal share the title P, and Spain follows
  // below S.
  expect(texts(countryRows(groupAirports(airports, false)))).toEqual(['P', 'pe', 'pt', 'S', 'es'])
  expect(texts(rowsOfCountries(groupAirports(airports, true)))).toEqual([
    ...['Peru Airports', 'SPJC', 'Portugal Airports', 'LPPT', 'LPPR', 'Spain Airports', 'LEMD'],
  ])
  // XXXX and LPPR have no city, so they come first and keep their order, as the sort is stable;
  // Lima, Lisbon and Madrid follow.
  expect(sortByCity(airports).map(({ icao }) => icao)).toEqual(['XXXX', 'LPPR', 'SPJC', 'LPPT', 'LEMD'])
})

const country = (code: string) => airport(code, code, code)

test.each([
  ['fr', ['eg', 'es', 'us'], ['E', 'eg', 'es', 'us']], // Égypte, Espagne, États-Unis
  ['tr', ['td', 'dz', 'gb'], ['B', 'gb', 'C', 'dz', 'Ç', 'td']], // Birleşik Krallık, Cezayir, Çad
  ['ko', ['kr', 'ga', 'gh'], ['ㄱ', 'gh', 'ga', 'ㄷ', 'kr']], // 가나, 가봉, 대한민국
  ['zh', ['fr', 'al'], ['al', 'fr']], // 阿尔巴尼亚, 法国
])(
  'in "%s" countries stand in the order and below the letters of the language',
  async (language, codes, rows) => {
    await loadLanguage(language)
    expect(texts(countryRows(groupAirports(codes.map(country), false)))).toEqual(rows)
    // The language is shared by the whole module, so English is put back for the next case.
    await loadLanguage('en')
  },
)
