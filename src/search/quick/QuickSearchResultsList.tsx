/*
 * Shows the results of a quick search as rows below a line of filter chips. The kinds that have
 * rows give the chips, and the chosen chip decides which lists are drawn. A row reports what the
 * user did, and the list adds the kind of result before passing the report up. The choice is local
 * state, so it outlasts a new answer while the component stays mounted.
 */
import { useState } from 'react'
import { capitalize } from '@/i18n/capitalize'
import { t } from '@/i18n/i18n'
import { EmptyPlaceholder } from '@/ui/boxes/EmptyPlaceholder'
import { Chip } from '@/ui/buttons/Chip'
import { ChipRow } from '@/ui/buttons/ChipRow'
import { NoSearchResults } from '@/ui/icons/icons'
import { Flex } from '@/ui/layout/Flex'
import { Rows } from '@/ui/layout/Rows'
import { B2 } from '@/ui/text/Type'
import { AircraftTypeResultsListItem } from './AircraftTypeResultsListItem'
import { AirlineResultListItem } from './AirlineResultListItem'
import { AirportResultListItem } from './AirportResultListItem'
import { FlightResultsListItem } from './FlightResultsListItem'
import { RegistrationResultsListItem } from './RegistrationResultsListItem'
import type { QuickSearchResults } from './useQuickSearch'

/**
 * The kind as it is reported, apart from the keys of the results: a row from the `flights` list
 * reports as 'flight'.
 */
type ResultKind = 'flight' | 'registration' | 'airport' | 'airline' | 'aircraft'

interface ChosenAction {
  action: string
  label?: string
}

/** A row tells what the user did with it. */
export interface ResultRowProps {
  onAddToHistory(chosen: ChosenAction): void
}

interface QuickSearchResultsListProps {
  results: QuickSearchResults
  /** The text that was searched for. */
  value: string
  onAddToHistory(kind: ResultKind, chosen: ChosenAction): void
}

type Selection = 'all' | keyof QuickSearchResults

/** What a quick search found, of one kind or of all. */
export function QuickSearchResultsList({ results, value, onAddToHistory }: QuickSearchResultsListProps) {
  const [selected, setSelected] = useState<Selection>('all')

  // Two flights, one airport and nothing else give chips for all, flights and airports. The chips
  // follow the key order of `results`, while the rows keep the fixed order written below.
  const kinds = (Object.keys(results) as (keyof QuickSearchResults)[]).filter(kind => results[kind].length)
  // A chosen kind can run empty while others have rows. With 'airports' chosen and an answer of
  // three flights, the placeholder shows and the chips for all and flights remain to switch to.
  const isEmpty = selected === 'all' ? !kinds.length : !results[selected].length
  // The type parameter ties the list to its kind, so the rows below get their own item type. A
  // kind that is not chosen gives an empty list, which draws nothing.
  const shown = <Kind extends keyof QuickSearchResults>(kind: Kind): QuickSearchResults[Kind] | [] =>
    selected === 'all' || selected === kind ? results[kind] : []
  // Binds the kind once, so a row need not know which list it belongs to.
  const reports = (kind: ResultKind): ResultRowProps => ({
    onAddToHistory: chosen => onAddToHistory(kind, chosen),
  })

  return (
    <Flex gap="$4">
      {kinds.length > 0 && (
        <ChipRow>
          {(['all', ...kinds] as const).map(kind => (
            <Chip key={kind} active={kind === selected} onPress={() => setSelected(kind)}>
              {capitalize(t(kind))}
            </Chip>
          ))}
        </ChipRow>
      )}
      <B2 weak aria-live="polite">
        {t('resultsFor', { term: value })}
      </B2>
      {isEmpty && (
        <EmptyPlaceholder
          icon={NoSearchResults}
          title={t('noResultsFoundSearch')}
          description={t('noResultsFoundSearchDescription')}
        />
      )}
      <Flex gap="$2">
        <Rows>
          {shown('flights').map(flight => (
            <FlightResultsListItem key={flight.fid} flight={flight} {...reports('flight')} />
          ))}
          {shown('registrations').map(registration => (
            <RegistrationResultsListItem
              key={registration.registration}
              registration={registration}
              {...reports('registration')}
            />
          ))}
          {shown('airports').map(airport => (
            <AirportResultListItem key={airport.icao} airport={airport} {...reports('airport')} />
          ))}
          {shown('airlines').map(airline => (
            <AirlineResultListItem key={airline.icao} airline={airline} {...reports('airline')} />
          ))}
          {shown('aircraft').map(aircraftType => (
            <AircraftTypeResultsListItem
              key={aircraftType.type}
              aircraftType={aircraftType}
              {...reports('aircraft')}
            />
          ))}
        </Rows>
      </Flex>
    </Flex>
  )
}
