/*
 * Sets up the shared SearchPicker for types of aircraft. What stands before the spread of props is
 * a default that a caller may replace. The known list and the check for duplicates come after it
 * and cannot be replaced, since they belong together: a local and a remote entry are the same type
 * when their act is equal.
 */
import { aircraftTypesSuggestions } from '@/api/constants/suggestions'
import { url } from '@/api/http/url'
import { getAircraftTrie } from '@/api/reference/aircraftTypes'
import { getAircraftLabel } from '@/api/reference/labels'
import type { AircraftTypeRef } from '@/contract/aircraft'
import { type TextKey, t } from '@/i18n/i18n'
import { Text } from '@/platform/text'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { commonStyles } from '@/ui/alwaysLight/styles'
import { Aircraft } from '@/ui/icons/icons'
import { SearchPicker, type SearchPickerProps } from './searchPicker/SearchPicker'
import { useKnownList } from './searchPicker/useKnownList'

/**
 * Everything is optional because defaults fill the gaps. The placeholder is taken out and added
 * again as a text key, as it is translated here.
 */
interface AircraftTypeSearchProps extends Partial<Omit<SearchPickerProps<AircraftTypeRef>, 'placeholder'>> {
  placeholder?: TextKey
}

/** Picks a type of aircraft. */
export const AircraftTypeSearch = ({
  placeholder = 'searchByOnAircraftTypePlaceholder',
  ...props
}: AircraftTypeSearchProps) => (
  <SearchPicker
    type="aircraftTypes"
    url={`${url.search}suggestions/aircraft`}
    lengthSearch={2}
    suggestions={aircraftTypesSuggestions}
    suggestionsLabel={t('popularAircraftTypes')}
    title={t('searchAircraftTypes')}
    searchTitle={t('searchByOnAircraftType')}
    placeholder={t(placeholder)}
    icon={Aircraft}
    renderLabel={(aircraftType, darkStyle, isSelected = false) => {
      // Used only for the selected type, which shows just its act. In the list the full label
      // keeps the colour of the shared style.
      const chosen = darkStyle ? fixedPalette.white : fixedPalette.black
      return (
        <Text style={[commonStyles.mediumGrayText, isSelected && { color: chosen }]}>
          {isSelected ? aircraftType.act : getAircraftLabel(aircraftType)}
        </Text>
      )
    }}
    {...props}
    staticTrie={useKnownList(getAircraftTrie)}
    filterDuplicates={(local, remote) => local.act === remote.act}
  />
)
