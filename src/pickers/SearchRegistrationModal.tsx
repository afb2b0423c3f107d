/*
 * Fills `EntityModal` with the texts, suggestions and request for registrations, each row showing
 * `acr` with `act` in the pill. The request hook sits in the JSX but runs on every render, as the
 * rules of hooks demand; keep it unconditional.
 */
import { registrationsSuggestions } from '@/api/constants/suggestions'
import type { RegistrationRow } from '@/contract/aircraft'
import { t } from '@/i18n/i18n'
import { AlertAircraftItem } from './AlertAircraftItem'
import { EntityModal, type EntityModalProps } from './EntityModal'
import { useSearchRegistrationRequest } from './entityRequests'

export const SearchRegistrationModal = (props: EntityModalProps<RegistrationRow>) => (
  <EntityModal
    {...props}
    title={t('addRegistration')}
    hint={t('searchByOnRegistrationPlaceholder')}
    placeholder={t('searchRegistration')}
    suggestions={registrationsSuggestions}
    request={useSearchRegistrationRequest()}
    renderRow={({ acr, act }, choose) => (
      <AlertAircraftItem key={acr} title={acr} subtitle={act} onPress={choose} />
    )}
  />
)
