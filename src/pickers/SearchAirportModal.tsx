/*
 * Fills `EntityModal` with the airport texts, suggestions and request, and maps each row's fields
 * to the props of `SearchAirportItem`. The caller's props are spread first, so the presets here
 * win over them. `icao` is the key, so it must be unique within a list.
 */
import { airportSuggestions } from '@/api/constants/suggestions'
import type { AirportSearchRow } from '@/contract/airports'
import { capitalize } from '@/i18n/capitalize'
import { t } from '@/i18n/i18n'
import { SearchAirportItem } from '@/ui/rows/SearchAirportItem'
import { EntityModal, type EntityModalProps } from './EntityModal'
import { useSearchAirportRequest } from './entityRequests'

export const SearchAirportModal = (props: EntityModalProps<AirportSearchRow>) => (
  <EntityModal
    {...props}
    title={t('addAirport')}
    hint={t('airportSearchHint')}
    placeholder={capitalize(t('searchAirports'))}
    suggestions={airportSuggestions}
    request={useSearchAirportRequest()}
    renderRow={({ country_code, icao, iata, city, name }, choose) => (
      <SearchAirportItem
        key={icao}
        country={country_code}
        icao={icao}
        iata={iata}
        city={city}
        name={name}
        onPress={choose}
      />
    )}
  />
)
