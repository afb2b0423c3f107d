/*
 * Fills `EntityModal` with the texts, suggestions and request for aircraft types. The title takes
 * the first non-empty of `aci`, `actn` and `act`: with `aci` empty and `actn` "Boeing 737", it
 * reads "Boeing 737" over the pill `act`.
 */
import { aircraftTypesSuggestions } from '@/api/constants/suggestions'
import type { AircraftTypeRef } from '@/contract/aircraft'
import { t } from '@/i18n/i18n'
import { AlertAircraftItem } from './AlertAircraftItem'
import { EntityModal, type EntityModalProps } from './EntityModal'
import { useSearchAircraftRequest } from './entityRequests'

export const SearchAircraftModal = (props: EntityModalProps<AircraftTypeRef>) => (
  <EntityModal
    {...props}
    title={t('addAircraft')}
    hint={t('searchByOnAircraftTypePlaceholder')}
    placeholder={t('searchAircraft')}
    suggestions={aircraftTypesSuggestions}
    request={useSearchAircraftRequest()}
    renderRow={({ act, aci, actn }, choose) => (
      <AlertAircraftItem key={act} title={aci || actn || act} subtitle={act} onPress={choose} />
    )}
  />
)
