/*
 * Reads the list of aircraft types, stored or downloaded, and at the first use builds one search
 * index from it, which then serves the whole run.
 */
import type { AircraftTypeRef } from '@/contract/aircraft'
import { onFirstUse } from './onFirstUse'
import { SearchIndex } from './searchIndex'
import { versionedList } from './versionedList'

const aircraftTypes = versionedList<AircraftTypeRef>('aircraft')

const getAircraft = aircraftTypes.read
export const getAircraftTrie = onFirstUse(
  async () => new SearchIndex(await getAircraft(), ['act', 'aci', 'actn']),
)
