/*
 * Carries out what other pages ask of the map through the search state. Each kind of request has
 * its own effect, which hands it to an effect event. Airport and place requests are discarded once
 * they are answered, while the filter stays in the state.
 */
import { useEffect, useEffectEvent } from 'react'
import type { AirportTuple } from '@/contract/airports'
import type { filterFlights } from '@/filters/filterFlights'
import { t } from '@/i18n/i18n'
import { selectAirportCard } from '@/map/mapCardsSlice'
import { discardChecker, type FoundAirport } from '@/map/searchSlice'
import type { Region } from '@/platform/map/types'
import { dispatch, getState } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { useSnackbar } from '@/ui/popups/SnackbarProvider'
import { isLargeAirport } from './airportDetails'

interface MapOperations {
  animateToRegion(region: Region): void
  filterFlights: typeof filterFlights
}

const around = (latitude: number, longitude: number, delta: number): Region => ({
  latitude,
  longitude,
  latitudeDelta: delta,
  longitudeDelta: delta,
})

/** Answers those who ask the map for an airport, a place or a filter. */
export function useAirportRequests({ animateToRegion, filterFlights }: MapOperations) {
  const { checkAirport, checkLocation, filterMap } = useSelector(state => state.search)
  const snackbar = useSnackbar()

  // Effect events see the latest map operations without being dependencies, so a new
  // animateToRegion does not repeat an old request.
  const showAirport = useEffectEvent((found: FoundAirport) => {
    if ('icao' in found && found.icao) {
      const { icao, iata, name, latitude, longitude, apttype, country_code, fullName } = found
      const isLarge = isLargeAirport(apttype)
      animateToRegion(around(latitude, longitude, isLarge ? 8 : 4))
      // The tuple takes the short form: 'large_airport' becomes 'l', and whatever is not large
      // becomes 'm'.
      const size = isLarge ? 'l' : 'm'
      const airport: AirportTuple = [icao, iata, name, latitude, longitude, size, country_code, fullName]
      // Read at this moment from the store: an airport whose card is already open is not selected
      // again.
      if (getState().mapCards.airport?.[0] !== icao) dispatch(selectAirportCard(airport))
    } else snackbar.show({ text: t('noResultsFoundSearch'), timeout: true })
    // Runs for found and unknown airports alike, so a later request for the same code is noticed.
    dispatch(discardChecker())
  })
  const showPlace = useEffectEvent(([latitude, longitude]: [number, number]) => {
    animateToRegion(around(latitude, longitude, 4))
    dispatch(discardChecker())
  })
  const filterBy = useEffectEvent(filterFlights)

  useEffect(() => {
    if (checkAirport) showAirport(checkAirport)
  }, [checkAirport])
  useEffect(() => {
    if (checkLocation) showPlace(checkLocation)
  }, [checkLocation])
  useEffect(() => {
    const [kind, id] = filterMap
    if (kind) filterBy(kind, id)
  }, [filterMap])
}
