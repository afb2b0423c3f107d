import { onFirstUse } from './onFirstUse'
import { SearchIndex } from './searchIndex'
import { versionedList } from './versionedList'

export interface AirlineRef {
  alic: string // ICAO code
  alia: string // IATA code
  alna: string // name
}

const airlines = versionedList<AirlineRef>('airlines')

/** Asks the server for a newer list. */
export const initAirlines = airlines.refresh
export const getAirlines = airlines.read
export const getAirlinesTrie = onFirstUse(
  async () => new SearchIndex(await getAirlines(), ['alic', 'alia', 'alna']),
)
