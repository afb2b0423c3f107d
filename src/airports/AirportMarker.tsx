/*
 * Draws one airport as a pin on the map, or nothing when its position cannot be converted. The
 * parent decides on selection, size and opacity, and a press hands the whole airport tuple back to
 * it.
 */
import { memo } from 'react'
import type { AirportTuple } from '@/contract/airports'
import { convert } from '@/geo/geometry'
import { Marker } from '@/platform/map/MapView'
import { airportIcons } from '@/ui/pictures/airportIcons'

interface AirportMarkerProps {
  airport: AirportTuple
  isSelected: boolean
  isLarge: boolean
  opacity: number
  onPress(airport: AirportTuple): void
}

/**
 * The memo only helps while the parent passes the same tuple and the same onPress; a fresh
 * callback on each render would render the pins again.
 */
export const AirportMarker = memo(
  ({ airport, isSelected, isLarge, opacity, onPress }: AirportMarkerProps) => {
    const coordinate = convert(airport[3], airport[4])
    if (!coordinate) return null
    return (
      <Marker
        key={String(isLarge)} // phones keep the size of a marker's first picture
        identifier={`airport-${airport[0]}`}
        coordinate={coordinate}
        image={airportIcons[Number(isSelected)]![Number(isLarge)]}
        anchor={isLarge ? largeTip : smallTip}
        centerOffset={aboveTip}
        flat
        zIndex={isSelected ? 5 : 1}
        opacity={isSelected ? 1 : opacity}
        onPress={() => onPress(airport)}
      />
    )
  },
)

const largeTip = { x: 0.5, y: 0.9 }
const smallTip = { x: 0.5, y: 0.8 }
const aboveTip = { x: 0, y: -15 }
