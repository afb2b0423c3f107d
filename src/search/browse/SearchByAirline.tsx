/*
 * Loads the airlines and lists those that match the typed filter, grouped by letter. The search
 * field and the list wait for the airlines; until then a loader, or a failure with a retry, takes
 * the list's place. Typed text goes into the filter state, airlineRows turns it into titles and
 * airlines, and choosing an airline puts that filter into the history.
 */
import { memo, startTransition, useMemo, useState } from 'react'
import { getAirlines } from '@/api/reference/airlines'
import type { AirlineRef } from '@/contract/airlines'
import type { PageProps } from '@/core/routeNames'
import { addToHistory } from '@/core/settingsSlice'
import { t } from '@/i18n/i18n'
import { useLoading } from '@/loading/useLoading'
import { ListLoader } from '@/search/ListLoader'
import { RowList } from '@/search/RowList'
import { FoundAirline } from '@/search/rows/FoundAirline'
import { SearchField } from '@/search/SearchField'
import { dispatch } from '@/store/access'
import { EmptyListPlaceholder } from '@/ui/boxes/EmptyListPlaceholder'
import { NoAnswer } from '@/ui/boxes/NoAnswer'
import { Page } from '@/ui/frames/Page'
import { withActionSheet } from '@/ui/menus/ActionSheetProvider'
import { type AirlineListRow, airlineRows } from './airlineRows'
import { ListTitle } from './ListTitle'
import { airlineHeight, titleHeight } from './rowHeights'

/** All airlines by their first letter. */
export const SearchByAirline = withActionSheet(function SearchByAirline({
  route: { params },
}: PageProps<'SearchByAirline'>) {
  const { answer: airlines, problem, retry } = useLoading(getAirlines)
  // The route's filter is only a starting value, and params may be absent; later typing changes
  // this state and not the route.
  const [filter, setFilter] = useState(params?.filter ?? '')

  return (
    <Page
      title={`${t('search')} ${t('byAirline')}`}
      header={
        airlines && (
          <SearchField
            hint={t('filterByOnAirline')}
            initialValue={filter}
            // Typing stays ahead of the list.
            onChangeText={text => startTransition(() => setFilter(text))}
            autoFocus
          />
        )
      }
    >
      {airlines && <AirlineList airlines={airlines} filter={filter} />}
      {problem && <NoAnswer problem={problem} onRetry={retry} />}
      {!airlines && !problem && <ListLoader />}
    </Page>
  )
})

/**
 * Titles are strings and airlines are objects, so typeof picks the formula. At a font scale of 1 a
 * title takes 16 + 19.2 + 8 = 43.2 and an airline 18 + 4 + 18 + 25.6 + 8 = 73.6.
 */
const heightOf = (row: AirlineListRow, fontScale: number) =>
  (typeof row === 'string' ? titleHeight : airlineHeight)(fontScale)

const AirlineList = memo(({ airlines, filter }: { airlines: AirlineRef[]; filter: string }) => {
  const rows = useMemo(() => airlineRows(airlines, filter), [airlines, filter])
  // Changes with the filter alone, so the history gets the very text that found the airline.
  const renderRow = useMemo(() => {
    const file = () => dispatch(addToHistory('byAirline', filter))
    return (row: AirlineListRow) =>
      typeof row === 'string' ? <ListTitle>{row}</ListTitle> : <FoundAirline airline={row} onChoice={file} />
  }, [filter])

  return (
    <RowList
      rows={rows}
      heightOf={heightOf}
      renderRow={renderRow}
      empty={<EmptyListPlaceholder hint={t('tryDifferentAirlineQuery')} />}
    />
  )
})
