import { onFirstUse } from './onFirstUse'
import { SearchIndex } from './searchIndex'
import { versionedList } from './versionedList'

export interface AircraftTypeRef {
  act: string // type designator, "A388"
  aci?: string // name of the model
  actn?: string // type name, shown when the model has none
}

const aircraftTypes = versionedList<AircraftTypeRef>('aircraft')

export const getAircraft = aircraftTypes.read
export const getAircraftTrie = onFirstUse(
  async () => new SearchIndex(await getAircraft(), ['act', 'aci', 'actn']),
)
