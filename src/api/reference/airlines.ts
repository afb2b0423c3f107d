/*
 * Shares one versioned list between a refresh, a plain read and a search index. The index is built
 * once, at its first use, from the entries that the list holds then.
 */
import type { AirlineRef } from '@/contract/airlines'
import { onFirstUse } from './onFirstUse'
import { SearchIndex } from './searchIndex'
import { versionedList } from './versionedList'

const airlines = versionedList<AirlineRef>('airlines')

/** Asks the server for a newer list. */
export const initAirlines = airlines.refresh
export const getAirlines = airlines.read
export const getAirlinesTrie = onFirstUse(
  async () => new SearchIndex(await getAirlines(), ['alic', 'alia', 'alna']),
)
