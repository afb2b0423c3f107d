/*
 * Offers one action for a type of aircraft, a filter on the map by its act; as it is marked, a
 * press of the row does it too.
 */
import type { AircraftTypeRef } from '@/contract/aircraft'
import { focusMap } from '@/core/navigation'
import { FiltersAlt } from '@/ui/icons/icons'
import type { RowOption } from './rowOption'

export const options: RowOption<Pick<AircraftTypeRef, 'act'>>[] = [
  {
    action: 'filterOnMap',
    label: 'filterOnMap',
    icon: FiltersAlt,
    isOnPressAction: true,
    onPress: ({ act }) => focusMap({ type: 'aircraft', id: act }),
  },
]
