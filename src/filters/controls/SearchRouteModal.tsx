/*
 * Puts a route together in two passes over one airport search. The first choice is kept as the
 * departure, and the second is handed over together with it. Both passes share the same field,
 * text and request, so the text and results are emptied after each choice.
 */
import { useState } from 'react'
import type { AirportSearchRow } from '@/contract/airports'
import { useUnits } from '@/core/useUnits'
import { capitalize } from '@/i18n/capitalize'
import { t } from '@/i18n/i18n'
import { useSearchAirportRequest } from '@/pickers/entityRequests'
import { SearchModal } from '@/pickers/SearchModal'
import { useEntryField } from '@/pickers/useEntryField'
import { FakeField } from '@/ui/inputs/FakeField'
import { TextField } from '@/ui/inputs/TextField'
import { Flex } from '@/ui/layout/Flex'
import { SearchAirportItem } from '@/ui/rows/SearchAirportItem'
import { B1 } from '@/ui/text/Type'

interface SearchRouteModalProps {
  open: boolean
  onClose(): void
  /**
   * Called once both airports are known, never with a departure alone.
   */
  onSelect(airports: [departure: AirportSearchRow, arrival: AirportSearchRow]): void
}

/** Asks for two airports, one after the other. A departure that was chosen outlasts the dialog. */
export function SearchRouteModal({ open, onClose, onSelect }: SearchRouteModalProps) {
  const { designator } = useUnits()
  const { data, isRequesting, search, reset } = useSearchAirportRequest()
  // Tells the two passes apart: undefined means that the departure is being asked for. The
  // heading, the extra field and choose all go by it.
  const [departure, setDeparture] = useState<AirportSearchRow>()
  const { field, onShow } = useEntryField()
  const [text, setText] = useState('')

  function choose(airport: AirportSearchRow) {
    // This is the departure of the current render, so setting it below does not affect this call.
    // Choosing LIS stores it and focuses the field for the arrival; choosing OPO next hands over
    // LIS and OPO and closes.
    if (departure) {
      onSelect([departure, airport])
      onClose()
    } else field.current?.focus()
    // After a complete route the departure is forgotten, so the next opening starts from the
    // beginning.
    setDeparture(departure ? undefined : airport)
    setText('')
    reset()
  }

  return (
    <SearchModal
      open={open}
      onClose={onClose}
      onShow={onShow}
      title={t('addRoute')}
      data={data}
      renderItem={airport => (
        <SearchAirportItem
          key={airport.icao}
          country={airport.country_code}
          city={airport.city}
          iata={airport.iata}
          icao={airport.icao}
          name={airport.name}
          onPress={() => choose(airport)}
        />
      )}
    >
      <Flex gap="$2">
        <B1 bold>{t(departure ? 'selectArrivalAirport' : 'selectDepartureAirport')}</B1>
        <Flex row align="end" gap="$2">
          {departure && (
            <FakeField hint={capitalize(t('departure'))}>
              {designator(departure.icao, departure.iata)}
            </FakeField>
          )}
          <Flex grow={1} shrink={1}>
            <TextField
              ref={field}
              hint={t('airportSearchHint')}
              placeholder={t('searchAirports')}
              value={text}
              loading={isRequesting}
              autoCorrect={false}
              onChangeText={next => {
                // Typing leaves the departure alone, and so does the clear button, which resets
                // only the search.
                setText(next)
                search(next)
              }}
              onClearPress={reset}
            />
          </Flex>
        </Flex>
      </Flex>
    </SearchModal>
  )
}
