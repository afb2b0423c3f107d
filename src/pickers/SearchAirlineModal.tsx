/*
 * Fills `EntityModal` with the airline texts, suggestions and request. Server rows arrive already
 * filtered by `useSearchAirlineRequest`, while the suggestions are shown as they stand. `alic` is
 * both the key and the source of the logo, so it must be unique within a list.
 */
import { airlineSuggestions } from '@/api/constants/suggestions'
import { getAirlineSmallLogoUrl } from '@/api/parsers/logos'
import type { AirlineRef } from '@/contract/airlines'
import { t } from '@/i18n/i18n'
import { SearchAirlineItem } from '@/ui/rows/SearchAirlineItem'
import { EntityModal, type EntityModalProps } from './EntityModal'
import { useSearchAirlineRequest } from './entityRequests'

export const SearchAirlineModal = (props: EntityModalProps<AirlineRef>) => (
  <EntityModal
    {...props}
    title={t('addAirline')}
    hint={t('searchAirlineHint')}
    placeholder={t('searchAirline')}
    suggestions={airlineSuggestions}
    request={useSearchAirlineRequest()}
    renderRow={({ alic, alia, alna }, choose) => (
      <SearchAirlineItem
        key={alic}
        airlineLogoUrl={getAirlineSmallLogoUrl(alic)}
        icao={alic}
        iata={alia}
        name={alna}
        onPress={choose}
      />
    )}
  />
)
