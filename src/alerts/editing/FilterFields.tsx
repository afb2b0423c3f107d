/*
 * Renders one field for each filter of a rule and writes every change straight into the edited
 * rule through `setFilter`. The pickers share one set of props made by `picker`, while the flight
 * number and the class hold plain text. What a field holds decides at once which others can be
 * used, because that is worked out from the filters on each render.
 */
import { FILTERS, filterCode, pickedRecord } from '@/alerts/alertFilters'
import type { AlertFilterKey } from '@/alerts/alertTypes'
import { AIRCRAFT_CLASSES_NOTIFICATIONS } from '@/api/constants/aircraftClasses'
import { t } from '@/i18n/i18n'
import { SearchAircraftTypeInput } from '@/pickers/SearchAircraftTypeInput'
import { SearchAirlineInput } from '@/pickers/SearchAirlineInput'
import { SearchAirportInput } from '@/pickers/SearchAirportInput'
import { SearchRegistrationInput } from '@/pickers/SearchRegistrationInput'
import { Dropdown } from '@/ui/inputs/Dropdown'
import { TextField } from '@/ui/inputs/TextField'
import { Flex } from '@/ui/layout/Flex'
import type { EditedAlert } from './useAlert'

const anyClass = ''

/** Which flights an alert watches. A field waits while it cannot be combined with what another one holds. */
export function FilterFields({ alert: { filters, isBusy, setFilter } }: { alert: EditedAlert }) {
  // Only the list of the field itself is read, so two filters shut each other only if each names
  // the other. With a flight number set, the airline is shut and the aircraft type stays open.
  const isDisabled = (key: AlertFilterKey) =>
    isBusy || FILTERS[key].conflicts.some(other => filterCode(filters, other))
  // The pickers take different kinds of rows, and the cast lets one helper serve them all. The key
  // has to match the picker, as the compiler cannot check it here.
  const picker = (key: AlertFilterKey) => ({
    value: pickedRecord(filters, key) as never,
    disabled: isDisabled(key),
    // Called without a row, it stores undefined for this filter.
    onChange: (row?: object) => setFilter(key, row),
  })
  // The code of a class becomes the action that is stored in the filter, and its text key is
  // translated for display only.
  const classes = Object.entries(AIRCRAFT_CLASSES_NOTIFICATIONS)
  // The flight number is stored with every change of its text, so fields that conflict with it
  // shut while the user is still typing.
  return (
    <Flex gap="$4">
      <SearchRegistrationInput {...picker('registration')} />
      <SearchAirlineInput {...picker('airline')} />
      <TextField
        title={t('flightNumber')}
        placeholder={t('filterByFlightNumber')}
        highlight
        autoCapitalize="characters"
        autoCorrect={false}
        value={filters.flightNumber ?? ''}
        disabled={isDisabled('flightNumber')}
        onChangeText={text => setFilter('flightNumber', text)}
      />
      <SearchAircraftTypeInput {...picker('aircraftType')} />
      <Dropdown
        title={t('aircraftClass')}
        highlight
        actions={classes.map(([action, label]) => ({ action, label: t(label) }))}
        defaultValue={anyClass}
        value={filters.aircraftClass}
        disabled={isDisabled('aircraftClass')}
        onAction={({ action }) => setFilter('aircraftClass', action)}
      />
      <SearchAirportInput label={t('originAirport')} {...picker('originAirport')} />
      <SearchAirportInput label={t('destinationAirport')} {...picker('destinationAirport')} />
      <SearchAirportInput {...picker('airport')} />
    </Flex>
  )
}
