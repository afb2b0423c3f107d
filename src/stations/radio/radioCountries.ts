import { localCountry } from '@/api/reference/countries'
import type { RadioStation, RadioStationsAnswer } from '@/contract/stations'

export interface RadioCountry {
  country: string // in the language of the app
  countryOrg: string // English
  stations: RadioStation[]
}

const FIRST = 'United States'

/** The countries by name, but the United States before all others. */
export function radioCountries(list: RadioStationsAnswer): RadioCountry[] {
  const { [FIRST]: american = [], ...others } = list
  const entry = (countryOrg: string, stations: RadioStation[]) => ({
    country: localCountry(countryOrg),
    countryOrg,
    stations,
  })
  const byName = new Map(
    Object.entries(others).map(([name, stations]) => {
      const country = entry(name, stations)
      return [country.country, country]
    }),
  )
  return [entry(FIRST, american), ...[...byName.values()].sort((a, b) => a.country.localeCompare(b.country))]
}
