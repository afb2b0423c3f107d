/*
 * Shows the flights of a route on a day, with a filter by airline above them. The chosen airline
 * is kept here and goes both to the filter, which changes it, and to the results, which load anew
 * for it. Airports and date come from the page's parameters. AirlineFilter opens its sheet through
 * ActionSheetContext, hence the wrapper around the page.
 */
import dayjs from 'dayjs'
import { useState } from 'react'
import type { AirlineRef } from '@/contract/airlines'
import type { PageProps } from '@/core/routeNames'
import type { PickedAirport } from '@/core/searchHistory'
import { useUnits } from '@/core/useUnits'
import { dateText } from '@/i18n/dateText'
import { t } from '@/i18n/i18n'
import { useClosePage } from '@/ui/frames/ownPage'
import { FakeField } from '@/ui/inputs/FakeField'
import { Flex } from '@/ui/layout/Flex'
import { withActionSheet } from '@/ui/menus/ActionSheetProvider'
import { AirlineFilter } from './AirlineFilter'
import { ChosenAirports } from './ChosenAirports'
import { FlightSearchResults } from './FlightSearchResults'
import { RoutePage } from './RoutePage'

/** The flights between two airports on a day. */
export const ByRouteFlights = withActionSheet(function ByRouteFlights({
  route: { params },
}: PageProps<'SearchByRouteFlights'>) {
  const { departure, arrival } = params
  // Fixed at the first render: without a date in the parameters the present moment is taken once,
  // so that later renders do not shift it and field, filter and results share one value.
  const [date] = useState(params.date ?? dayjs().unix())
  // Undefined stands for all airlines.
  const [airline, setAirline] = useState<AirlineRef>()
  const { designator } = useUnits()
  // Empty strings are passed over as well, because of ||: an airport with neither city nor full
  // name is called by its code.
  const nameOf = ({ city, fullName, icao, iata }: PickedAirport) => city || fullName || designator(icao, iata)

  return (
    <RoutePage
      title={t('routeLabel', { origin: nameOf(departure), destination: nameOf(arrival) })}
      hint={t('enterDepartureDate')}
      fields={
        <>
          <ChosenAirports departure={departure} arrival={arrival} />
          <Flex grow={1} shrink={1}>
            <FakeField onPress={useClosePage()}>{dateText(dayjs.unix(date), 'ddd, D MMM')}</FakeField>
          </Flex>
        </>
      }
      filter={
        <AirlineFilter
          airline={airline}
          sharedParams={{ origin: departure.icao, destination: arrival.icao, date }}
          onSelectAirline={setAirline}
        />
      }
    >
      <FlightSearchResults origin={departure} destination={arrival} airline={airline} date={date} />
    </RoutePage>
  )
})
