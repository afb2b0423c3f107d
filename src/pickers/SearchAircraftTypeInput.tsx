import { t } from '@/i18n/i18n'
import { EntityInput, type EntityInputProps } from './EntityInput'
import type { AircraftTypeRow } from './entityRequests'
import { SearchAircraftModal } from './SearchAircraftModal'

export const SearchAircraftTypeInput = ({
  label = t('aircraftType'),
  placeholder = t('searchByOnAircraftTypePlaceholder'),
  ...props
}: EntityInputProps<AircraftTypeRow>) => (
  <EntityInput
    {...props}
    label={label}
    placeholder={placeholder}
    modal={SearchAircraftModal}
    renderValue={({ act }) => act}
  />
)
