export interface CountryEntry {
  country_code: string
  country_name: string
}
