/*
 * Presets a `SearchPicker` for registrations: its address, suggestions, texts, icon and label. The
 * remaining props are spread last, so a caller can replace any of these presets except the
 * placeholder.
 */
import { registrationsSuggestions } from '@/api/constants/suggestions'
import { url } from '@/api/http/url'
import type { RegistrationRow } from '@/contract/aircraft'
import type { Units } from '@/format/unitChoice'
import { type TextKey, t } from '@/i18n/i18n'
import { Aircraft } from '@/ui/icons/icons'
import { RegistrationLabel } from './searchPicker/RegistrationLabel'
import { SearchPicker, type SearchPickerProps } from './searchPicker/SearchPicker'

/**
 * The placeholder is a text key here, not finished text, hence the `Omit`; it is translated on the
 * way down. `units` goes no further than the label and does not reach `SearchPicker`.
 */
interface RegistrationSearchProps extends Partial<Omit<SearchPickerProps<RegistrationRow>, 'placeholder'>> {
  placeholder?: TextKey
  units?: Pick<Units, 'designator'>
}

/** Picks an aircraft by its registration. */
export const RegistrationSearch = ({
  placeholder = 'searchByOnRegistrationPlaceholder',
  units,
  ...props
}: RegistrationSearchProps) => (
  <SearchPicker
    type="registrations"
    url={`${url.search}suggestions/registration`}
    suggestions={registrationsSuggestions}
    suggestionsLabel={t('popularRegistrations')}
    title={t('searchRegistrations')}
    searchTitle={t('searchByOnRegistration')}
    placeholder={t(placeholder)}
    icon={Aircraft}
    renderLabel={(registration, _, isSelected) => (
      <RegistrationLabel registration={registration} units={units} isSelected={isSelected} />
    )}
    {...props}
  />
)
