/*
 * Lets the user collect countries by searching. The filter holds country codes; formatValue shows
 * the name instead, or the code itself where no name is found.
 */
import { getCountryName } from '@/api/reference/countries'
import { t } from '@/i18n/i18n'
import { SearchCountryModal } from './SearchCountryModal'
import { type CodesFilterProps, SearchFilter } from './SearchFilter'

export const CountriesOfRegistrationFilter = (props: CodesFilterProps) => (
  <SearchFilter
    {...props}
    title={t('countryOfRegistration')}
    addText={t('addCountryOfRegistration')}
    formatValue={code => getCountryName(code) ?? code}
    renderDialog={(dialog, add) => (
      <SearchCountryModal {...dialog} onSelect={({ country_code }) => add(country_code)} />
    )}
  />
)
