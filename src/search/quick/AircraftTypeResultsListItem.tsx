import type { AircraftTypeItem } from '@/api/parsers/searchItems'
import { getAircraftLabel } from '@/api/reference/labels'
import { options as refOptions } from '@/search/rowOptions/aircraftTypeOptions'
import { optionsFor } from '@/search/rowOptions/rowOption'
import { useRowOptions } from '@/search/rowOptions/useRowOptions'
import { SearchAircraftModelItem } from '@/ui/rows/SearchAircraftModelItem'
import type { ResultRowProps } from './QuickSearchResultsList'

const toRef = ({ type, typeName, identification }: AircraftTypeItem) => ({
  act: type,
  actn: typeName,
  aci: identification,
})
const options = optionsFor(refOptions, toRef)

interface AircraftTypeResultsListItemProps extends ResultRowProps {
  aircraftType: AircraftTypeItem
}

export function AircraftTypeResultsListItem({
  aircraftType,
  onAddToHistory,
}: AircraftTypeResultsListItemProps) {
  const { press, openOptions } = useRowOptions(options, onAddToHistory)
  const { type, typeName, identification } = aircraftType
  return (
    <SearchAircraftModelItem
      icao={type}
      model={identification || typeName}
      onPress={() => press(aircraftType)}
      onLongPress={() => openOptions(aircraftType, { title: getAircraftLabel(toRef(aircraftType)) })}
    />
  )
}
