import { addToHistory } from '@/core/settingsSlice'
import { dispatch } from '@/store/access'
import { AdvancedSearchLinks } from './AdvancedSearchLinks'
import { QuickSearchResultsList } from './QuickSearchResultsList'
import { RecentSearches } from './RecentSearches'
import type { QuickSearchResults } from './useQuickSearch'

interface SearchBodyProps {
  /** What was found; nothing before a search. */
  data?: QuickSearchResults
  /** The text for which it was found. */
  query?: string
  /** Searches for a text again. */
  onQuickSearch(text: string): void
}

/** What stands below a field that searches everything: the results, or other ways to search. */
export function SearchBody({ data, query = '', onQuickSearch }: SearchBodyProps) {
  if (!data) {
    return (
      <>
        <AdvancedSearchLinks />
        <RecentSearches onQuickSearch={onQuickSearch} />
      </>
    )
  }
  return (
    <QuickSearchResultsList
      results={data}
      value={query}
      onAddToHistory={(kind, { action }) =>
        dispatch(addToHistory('quick', query, { type: kind, screen: action }))
      }
    />
  )
}
