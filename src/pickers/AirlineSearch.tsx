/*
 * Sets up the shared SearchPicker for airlines, with alic telling whether a local and a remote
 * entry are the same. When the shared parameters narrow the search to a route, the field's
 * placeholder names that route and wins over the one the caller chose. A placeholder left in the
 * props cannot undo this, as it is taken out before they are spread.
 */
import { airlineSuggestions } from '@/api/constants/suggestions'
import { url } from '@/api/http/url'
import { getAirlinesTrie } from '@/api/reference/airlines'
import type { AirlineRef } from '@/contract/airlines'
import { type TextKey, t } from '@/i18n/i18n'
import { Airline } from '@/ui/icons/icons'
import { AirlineLabel } from './searchPicker/AirlineLabel'
import { SearchPicker, type SearchPickerProps } from './searchPicker/SearchPicker'
import { useKnownList } from './searchPicker/useKnownList'

/**
 * Both texts are left out here and come back below as keys, so callers pass no translated text.
 */
type PickerProps = Partial<Omit<SearchPickerProps<AirlineRef>, 'placeholder' | 'endPlaceholderText'>>
interface AirlineSearchProps extends PickerProps {
  placeholder?: TextKey
  endPlaceholderText?: TextKey
}

/** "Airlines flying from LPPT to EGLL", when they are narrowed to a route. */
function routePlaceholder({ origin, destination }: NonNullable<PickerProps['sharedParams']> = {}) {
  // Undefined, not an empty text, makes the ?? in the picker go on to the ordinary placeholder.
  if (!origin && !destination) return undefined
  // Relies on the check above that at least one end is given. Only an origin gives "from", both
  // give "from to", and a destination alone gives "to".
  const key = !destination ? 'airlinesFlyingFrom' : origin ? 'airlinesFlyingFromTo' : 'airlinesFlyingTo'
  return t(key, { origin, destination })
}

/** Picks an airline. */
export const AirlineSearch = ({
  placeholder = 'searchByOnAirlinePlaceholder',
  endPlaceholderText,
  ...props
}: AirlineSearchProps) => (
  <SearchPicker
    type="airlines"
    url={`${url.search}airlines`}
    lengthSearch={2}
    suggestions={airlineSuggestions}
    suggestionsLabel={t('popularAirlines')}
    title={t('searchAirlines')}
    searchTitle={t('searchByOnAirline')}
    placeholder={routePlaceholder(props.sharedParams) ?? t(placeholder)}
    placeholderTextInput={t('searchByOnAirlinePlaceholder')}
    placeholderLoading={`${t('searchingAirlines')}...`}
    endPlaceholderText={endPlaceholderText && t(endPlaceholderText)}
    noResultsLabel={t('noAirlineSearchResults')}
    icon={Airline}
    renderLabel={(airline, darkStyle, isSelected) => (
      <AirlineLabel airline={airline} darkStyle={darkStyle} isSelected={isSelected} />
    )}
    {...props}
    staticTrie={useKnownList(getAirlinesTrie)}
    filterDuplicates={(local, remote) => local.alic === remote.alic}
  />
)
