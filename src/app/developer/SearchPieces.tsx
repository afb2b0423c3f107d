/*
 * Lays out the search fields and result rows in the states worth looking at: empty, chosen,
 * disabled, too long and with parts left out. Sample values made once at the top feed both
 * columns. Most rows do nothing when pressed, but those of the airport and the airline go through
 * useRowOptions, so a tap or a long press on them acts as its handlers do.
 */
import { airportSuggestions, registrationsSuggestions } from '@/api/constants/suggestions'
import { getAirlineSmallLogoUrl } from '@/api/parsers/logos'
import { AircraftClassDropdown } from '@/pickers/AircraftClassDropdown'
import { AircraftTypeSearch } from '@/pickers/AircraftTypeSearch'
import { AirlineSearch } from '@/pickers/AirlineSearch'
import { AirportSearch } from '@/pickers/AirportSearch'
import { RegistrationSearch } from '@/pickers/RegistrationSearch'
import { SearchAircraftTypeInput } from '@/pickers/SearchAircraftTypeInput'
import { SearchAirlineInput } from '@/pickers/SearchAirlineInput'
import { SearchAirportInput } from '@/pickers/SearchAirportInput'
import { SearchRegistrationInput } from '@/pickers/SearchRegistrationInput'
import { options as airlineOptions } from '@/search/rowOptions/airlineOptions'
import { options as airportOptions } from '@/search/rowOptions/airportOptions'
import { useRowOptions } from '@/search/rowOptions/useRowOptions'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { Example, Section } from '@/ui/gallery/Section'
import { Flex } from '@/ui/layout/Flex'
import { withActionSheet } from '@/ui/menus/ActionSheetProvider'
import { SearchAircraftModelItem } from '@/ui/rows/SearchAircraftModelItem'
import { SearchAirlineItem } from '@/ui/rows/SearchAirlineItem'
import { SearchAirportItem } from '@/ui/rows/SearchAirportItem'
import { SearchFlightItem } from '@/ui/rows/SearchFlightItem'
import { SearchRegistrationItem } from '@/ui/rows/SearchRegistrationItem'

/**
 * Taken by position, so the order of the suggestions decides what is shown. The rows below read
 * fields of heathrow and antonov without a check, which needs at least two airports and one
 * registration in the lists.
 */
const [newYork, heathrow] = airportSuggestions
const [antonov] = registrationsSuggestions
/**
 * One airline in the short field names that the inputs and row handlers take. The row further down
 * spells them out: alic is passed as icao, alia as iata and alna as name.
 */
const tap = { alic: 'TAP', alia: 'TP', alna: 'TAP Air Portugal' }
const logo = getAirlineSmallLogoUrl('TAP')
/**
 * Given to rows that should get a handler like any other, but have nowhere to lead.
 */
const nothing = () => {}

/** The fields and rows that searches, filters and alerts share. */
export const SearchPieces = withActionSheet(() => {
  // Each gives press for a tap and openOptions for a long press. Both take the item itself, and
  // openOptions also a title: the airline's row passes tap with the title TAP Air Portugal, the
  // airport's row passes heathrow with its city.
  const airport = useRowOptions(airportOptions)
  const airline = useRowOptions(airlineOptions)
  // Both columns start from 340 and share what is left. Where two of them with the gap do not fit
  // side by side, the second wraps below the first. The flight rows show the same number in three
  // ways: with flat fields, with nested details of the departure only, where 07:05 became 07:31
  // and the status says Delayed, and with no props at all. In the airport's row the spread follows
  // country, so a country of the airport's own would win over its code.
  return (
    <Flex row wrap gap="$4" p="$4">
      <Flex grow={1} basis={340}>
        <Section title="Pickers">
          <Example name="Empty" column>
            <SearchRegistrationInput />
            <SearchAirlineInput />
            <SearchAircraftTypeInput />
            <SearchAirportInput label="Destination airport" />
          </Example>
          <Example name="Chosen, disabled" column>
            <SearchAirportInput value={newYork} />
            <SearchAirlineInput
              value={{ ...tap, alna: 'An airline with a name that does not fit into the field' }}
            />
            <SearchAirlineInput value={tap} disabled />
            <SearchRegistrationInput disabled />
          </Example>
          <Example name="On pages that stay light" column>
            <Flex gap="$2" p="$3" style={{ backgroundColor: fixedPalette.white }}>
              <RegistrationSearch />
              <RegistrationSearch defaultSelected={antonov} />
              <RegistrationSearch disabled />
              <AirportSearch placeholder="airportCapitalized" />
              <AirlineSearch />
              <AircraftTypeSearch />
              <AircraftClassDropdown />
            </Flex>
          </Example>
        </Section>
      </Flex>
      <Flex grow={1} basis={340}>
        <Section title="Rows of searches">
          <SearchFlightItem
            airlineLogoUrl={logo}
            flightNumber="TP1354"
            departureDate="10 Jun"
            originCity="Lisbon"
            originAirport="LIS"
            departureTime="07:05"
            destinationCity="London"
            destinationAirport="LHR"
            arrivalTime="09:50"
            onPress={nothing}
          />
          <SearchFlightItem
            flightNumber="TP1354"
            status="Delayed"
            statusColor="status.yellow"
            flightDetails={{
              departure: { scheduled: '07:05', actual: '07:31', airport: { code: 'OPO', city: 'Porto' } },
            }}
            onPress={nothing}
          />
          <SearchFlightItem />
          <SearchRegistrationItem
            registration={antonov!.acr}
            airlineLogoUrl={logo}
            modelCode={antonov!.act}
            airline={antonov!.alna}
            aircraftModel={antonov!.acd}
            onPress={nothing}
          />
          <SearchAirportItem
            country={heathrow!.country_code}
            {...heathrow}
            onPress={() => airport.press(heathrow!)}
            onLongPress={() => airport.openOptions(heathrow!, { title: heathrow!.city })}
          />
          <SearchAirlineItem
            airlineLogoUrl={logo}
            name={tap.alna}
            icao={tap.alic}
            iata={tap.alia}
            onPress={() => airline.press(tap)}
            onLongPress={() => airline.openOptions(tap, { title: tap.alna })}
          />
          <SearchAircraftModelItem icao="A388" model="Airbus A380-800" onPress={nothing} />
        </Section>
      </Flex>
    </Flex>
  )
})
