/*
 * Sets up the shared SearchPicker for airports and adds those near the user. Nearby airports, the
 * permission and the loading state come from one hook, the known airports from another, and both
 * feed the picker beside its popular suggestions. Callers may replace most settings, but not the
 * known list or the comparison by icao.
 */
import { ScopedTheme } from 'react-native-unistyles'
import { airportSuggestions } from '@/api/constants/suggestions'
import { url } from '@/api/http/url'
import { getAllAirportsTrie } from '@/api/reference/airports'
import { EnableLocation } from '@/core/EnableLocation'
import type { PickedAirport } from '@/core/searchHistory'
import { type TextKey, t } from '@/i18n/i18n'
import { AirportLabel } from '@/pickers/searchPicker/AirportLabel'
import { Loader } from '@/ui/alwaysLight/components/Loader'
import type { IconComponent } from '@/ui/icons/glyph'
import { Aircraft } from '@/ui/icons/icons'
import { SearchPicker, type SearchPickerProps } from './searchPicker/SearchPicker'
import { useKnownList } from './searchPicker/useKnownList'
import { useNearbyAirports } from './searchPicker/useNearbyAirports'

/**
 * These three are declared again below: the two texts as keys, and the icon because it has a
 * default here and is also passed to the labels.
 */
type PickerProps = Partial<Omit<SearchPickerProps<PickedAirport>, 'placeholder' | 'title' | 'icon'>>
interface AirportSearchProps extends PickerProps {
  placeholder?: TextKey
  /**
   * When given, it also replaces the text shown while searching, which otherwise is the general
   * one with three dots.
   */
  title?: TextKey
  icon?: IconComponent
}

/** Picks an airport, also one around the user. */
export function AirportSearch({
  placeholder = 'searchByOnAirportPlaceholder',
  title,
  icon = Aircraft,
  ...props
}: AirportSearchProps) {
  // Loading is asked before the permission in the fallback below, so the request to enable
  // location cannot show while the hook is still busy. Once loaded and allowed, the fallback is
  // false, which renders nothing.
  const { nearbyAirports, isAllowed, isLoading } = useNearbyAirports()
  const known = useKnownList(getAllAirportsTrie)
  // ScopedTheme holds the location prompt to the light theme whatever theme the app has, in
  // keeping with the always light loader that takes its place while loading.
  return (
    <SearchPicker
      type="airports"
      url={url.searchAirports}
      lengthSearch={3}
      suggestions={airportSuggestions as PickedAirport[]}
      suggestionsLabel={t('popularAirports')}
      nearby={nearbyAirports}
      nearbyLabel={t('nearbyAirports')}
      nearByFallback={
        isLoading ? (
          <Loader />
        ) : (
          !isAllowed && (
            <ScopedTheme name="light">
              <EnableLocation text={t('nearbyAirportsNeedsLocationToBeEnabled')} />
            </ScopedTheme>
          )
        )
      }
      title={t(title ?? 'searchAirports')}
      searchTitle={t('searchByOnAirport')}
      placeholder={t(placeholder)}
      placeholderTextInput={t('searchByOnAirportPlaceholder')}
      placeholderLoading={title ? t(title) : `${t('searchingAirports')}...`}
      noResultsLabel={t('noAirportsSearchResults')}
      icon={icon}
      renderLabel={(airport, darkStyle, isSelected) => (
        <AirportLabel airport={airport} icon={icon} darkStyle={darkStyle} isSelected={isSelected} />
      )}
      {...props}
      staticTrie={known}
      filterDuplicates={(local, remote) => local.icao === remote.icao}
    />
  )
}
