/*
 * Binds `EntityInput` to the registration picker and shows the chosen row as its `acr`; value,
 * change handler and disabled state pass through to the field untouched.
 */
import type { RegistrationRow } from '@/contract/aircraft'
import { t } from '@/i18n/i18n'
import { EntityInput, type EntityInputProps } from './EntityInput'
import { SearchRegistrationModal } from './SearchRegistrationModal'

export const SearchRegistrationInput = ({
  label = t('aircraftRegistration'),
  placeholder = t('searchByOnRegistrationPlaceholder'),
  ...props
}: EntityInputProps<RegistrationRow>) => (
  <EntityInput
    {...props}
    label={label}
    placeholder={placeholder}
    modal={SearchRegistrationModal}
    renderValue={({ acr }) => acr}
  />
)
