/*
 * Binds `EntityInput` to the aircraft type picker and shows the chosen row as its `act`; the
 * default texts apply only when a prop is undefined, so an empty label stays empty.
 */
import type { AircraftTypeRef } from '@/contract/aircraft'
import { t } from '@/i18n/i18n'
import { EntityInput, type EntityInputProps } from './EntityInput'
import { SearchAircraftModal } from './SearchAircraftModal'

export const SearchAircraftTypeInput = ({
  label = t('aircraftType'),
  placeholder = t('searchByOnAircraftTypePlaceholder'),
  ...props
}: EntityInputProps<AircraftTypeRef>) => (
  <EntityInput
    {...props}
    label={label}
    placeholder={placeholder}
    modal={SearchAircraftModal}
    renderValue={({ act }) => act}
  />
)
