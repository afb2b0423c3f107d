/*
 * Renders the short form of an airport's card: names, codes, local time, elevation and a row of
 * buttons. Filtering and navigation are callbacks from the parent, while bookmarks and closing the
 * card go through a hook and the store. The buttons form a component of their own, which reads the
 * filters and the user from the store.
 */
import { isAirportFiltered } from '@/api/constants/mapFilter'
import { useBookmarkButton } from '@/bookmarks/useBookmarkButton'
import { useUnits } from '@/core/useUnits'
import type { filterFlights } from '@/filters/filterFlights'
import { airportCodes } from '@/format/airport'
import { t } from '@/i18n/i18n'
import { withColon } from '@/i18n/withColon'
import { discardAirportCard } from '@/map/mapCardsSlice'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { Button } from '@/ui/buttons/Button'
import { AirportNext, FavoritesFilled, FavoritesOutline, FilterOutline, FilterSolid } from '@/ui/icons/icons'
import { Flag } from '@/ui/images/Flag'
import { Flex } from '@/ui/layout/Flex'
import { TimeOfPlace } from '@/ui/text/TimeOfPlace'
import { B3, T2 } from '@/ui/text/Type'
import type { CardAirport } from './airportDetails'

/**
 * AirportCardBottomSheet collects these as its remaining props and passes them on unchanged.
 */
export interface AirportCardActions {
  filterFlights: typeof filterFlights
  goToAirportLive(airport: CardAirport): void
  goToFlightsPage(airport: CardAirport): void
}

/** What the card shows of an airport before it is pulled up. */
export function AirportCardCollapsed({ airport, ...actions }: AirportCardActions & { airport: CardAirport }) {
  const { altitude } = useUnits()
  // The title takes name, and fullName when name is missing or empty.
  const { name, fullName, country_code, tz, tzns, elevation } = airport
  return (
    <Flex gap="$2" ph="$4" pb="$4">
      <T2 numberOfLines={1}>{name || fullName}</T2>
      <Flex row align="center" gap="$2">
        <Flag countryCode={country_code} size="sm" />
        <B3 code weak>
          {airportCodes(airport)}
        </B3>
      </Flex>
      <Flex row justify="space-between" gap="$2">
        <TimeOfPlace offset={tz} zone={tzns} />
        <B3>
          {`${withColon(t('elevation'))} `}
          <B3 code transform="none">
            {altitude(elevation, '--')}
          </B3>
        </B3>
      </Flex>
      <Actions airport={airport} {...actions} />
    </Flex>
  )
}

function Actions({
  airport,
  filterFlights,
  goToAirportLive,
  goToFlightsPage,
}: AirportCardActions & { airport: CardAirport }) {
  // Chooses the code for a new filter from the two that the airport has, following the user's
  // units.
  const { designator } = useUnits()
  // The filter keeps the code that it was made with, also when the user has chosen the other kind since.
  const filteredCode = useSelector(({ mapFilters }) =>
    [airport.icao, airport.iata].find(code => isAirportFiltered(mapFilters.filters, code)),
  )
  // Set when either code is in the filters. Say the filter was made with FRA and the user has
  // since changed to ICAO codes: the search finds FRA, and the button passes FRA on again instead
  // of EDDF, so it addresses the existing entry.
  const isFiltered = !!filteredCode
  // Decides whether the button for the live board is drawn.
  const isAdmin = useSelector(state => !!state.user.data.isDebug)
  // The ICAO code alone identifies the bookmark; the whole airport goes along as fullInfo.
  const { isBookmarked, toggleBookmark } = useBookmarkButton({
    type: 'airport',
    data: [airport.icao],
    fullInfo: airport,
  })
  return (
    <Flex row gap="$2">
      <Button size="lg" style={{ flex: 1 }} onPress={() => goToFlightsPage(airport)}>
        {t('seeFlights')}
      </Button>
      {isAdmin && (
        <Button
          size="lg"
          variant="outlined"
          icon={AirportNext}
          accessibilityLabel={t('airportNextLive')}
          onPress={() => {
            // The airport is handed over first, then the card closes, which clears the airport in
            // the card state.
            goToAirportLive(airport)
            dispatch(discardAirportCard())
          }}
        />
      )}
      <Button
        size="lg"
        variant="outlined"
        icon={isFiltered ? FilterSolid : FilterOutline}
        accessibilityLabel={t('filterByThisAirport')}
        active={isFiltered}
        onPress={() => filterFlights('airport', filteredCode ?? designator(airport.icao, airport.iata))}
      />
      <Button
        size="lg"
        variant="outlined"
        icon={isBookmarked ? FavoritesFilled : FavoritesOutline}
        accessibilityLabel={t('bookmarks')}
        active={isBookmarked}
        onPress={toggleBookmark}
      />
    </Flex>
  )
}
