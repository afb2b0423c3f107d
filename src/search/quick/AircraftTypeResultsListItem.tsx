/*
 * Shows one aircraft type among the results. A press and a long press go through the shared row
 * options, which also receive the history callback.
 */
import type { AircraftTypeItem } from '@/api/parsers/searchItems'
import { getAircraftLabel } from '@/api/reference/labels'
import { options } from '@/search/rowOptions/aircraftTypeOptions'
import { useRowOptions } from '@/search/rowOptions/useRowOptions'
import { SearchAircraftModelItem } from '@/ui/rows/SearchAircraftModelItem'
import type { ResultRowProps } from './QuickSearchResultsList'

interface AircraftTypeResultsListItemProps extends ResultRowProps {
  aircraftType: AircraftTypeItem
}

export function AircraftTypeResultsListItem({
  aircraftType,
  onAddToHistory,
}: AircraftTypeResultsListItemProps) {
  const { press, openOptions } = useRowOptions(options, onAddToHistory)
  const { type, typeName, identification } = aircraftType
  // The same type under the keys that the options and the label take. The row itself shows the
  // identification and falls back to the type name when that is empty.
  const ref = { act: type, actn: typeName, aci: identification }
  return (
    <SearchAircraftModelItem
      icao={type}
      model={identification || typeName}
      onPress={() => press(ref)}
      onLongPress={() => openOptions(ref, { title: getAircraftLabel(ref) })}
    />
  )
}
