/*
 * Offers the page of an airline, which a press of the row opens, a filter on the map, and the
 * fleet. A row needs just alic, the code that each action hands on; other fields serve to find the
 * name for the page.
 */
import { getAirlineName } from '@/api/reference/labels'
import type { AirlineRef } from '@/contract/airlines'
import { focusMap, navigate } from '@/core/navigation'
import { FiltersAlt, Fleet, InfoAlt } from '@/ui/icons/icons'
import type { RowOption } from './rowOption'

export const options: RowOption<Pick<AirlineRef, 'alic'> & Partial<AirlineRef>>[] = [
  {
    action: 'airlinePage',
    label: 'airlinePage',
    icon: InfoAlt,
    isOnPressAction: true,
    onPress: airline => navigate('NewAirlinePage', { icao: airline.alic, name: getAirlineName(airline) }),
  },
  {
    action: 'filterOnMap',
    label: 'filterOnMap',
    icon: FiltersAlt,
    onPress: ({ alic }) => focusMap({ type: 'airline', id: alic }),
  },
  {
    action: 'fleet',
    label: 'fleet',
    icon: Fleet,
    onPress: ({ alic }) => navigate('AirlineFleetPage', { icao: alic }),
  },
]
