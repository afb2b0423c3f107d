import { startTransition, useEffect, useEffectEvent, useState } from 'react'
import { type AirportListItem, getAirportList, getAllAirportsTrie } from '@/api/reference/airports'
import { useTypedSearch } from '@/core/useTypedSearch'
import type { TextKey } from '@/i18n/i18n'
import { connectionProblem } from '@/loading/connection'

interface Found {
  /** The text of the last finished search. */
  query: string
  /** What it found; all airports for an empty text. */
  airports: AirportListItem[]
  /** Why there are no airports to search. */
  problem?: TextKey
}

const TYPING_PAUSE = 1000 // ms

async function findAirports(query: string): Promise<Found> {
  try {
    const airports = query ? (await getAllAirportsTrie()).search(query) : await getAirportList()
    return { query, airports }
  } catch {
    return { query, airports: [], problem: await connectionProblem() }
  }
}

/** Finds airports on the device while the user types. What was found stays until the next search has finished. */
export function useAirportSearch(firstText = '') {
  const [found, setFound] = useState<Found>()
  const [isSearching, setSearching] = useState(true)

  async function find(query: string, isNewest: () => boolean) {
    setSearching(true)
    const next = await findAirports(query)
    if (!isNewest()) return
    // Many rows change, which must not hold up the next letter.
    startTransition(() => {
      setFound(next)
      setSearching(false)
    })
  }

  const typed = useTypedSearch(find, TYPING_PAUSE)
  const searchNow = (text: string) => typed.search(text, 0)
  const start = useEffectEvent(() => searchNow(firstText))
  useEffect(() => start(), [])

  // The first search need not wait for the index.
  const isReady = !!found?.airports.length
  useEffect(() => {
    if (isReady) getAllAirportsTrie()
  }, [isReady])

  return {
    ...found,
    isSearching,
    /** Nobody types on in a field that was emptied. */
    search: (text: string) => (text ? typed.search(text) : searchNow(text)),
    searchNow,
  }
}
