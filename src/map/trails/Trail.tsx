import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { destinationColor, estimatedColor, planColor } from '@/api/markers/routeColors'
import type { RouteSegment } from '@/api/markers/types'
import { Marker, Polyline } from '@/platform/map/MapView'
import { isIOS } from '@/ui/screen'

const dashes: Record<string, number[]> = { [estimatedColor]: [10, 10], [destinationColor]: [25, 15] }
const oneColour = [estimatedColor, destinationColor, planColor]
const center = { x: 0.5, y: 0.5 }

interface TrailProps {
  trail: RouteSegment
  fid: string
  index: number
}

// Thin lines read on every ground over a soft edge, dark ones over a light one.
const edgeOf = (color: string) => (color === estimatedColor ? 'rgba(255,255,255,0.45)' : 'rgba(20,24,32,0.4)')

/** One piece of a flight's trail; a flight plan has a dot at each of its waypoints. */
export const Trail = memo(
  ({ trail: { coords, color = estimatedColor, colors, fake, fpla }, fid, index }: TrailProps) => {
    if (!coords) return null
    const isSingle = fake || oneColour.includes(color)
    return (
      <>
        <Polyline
          coordinates={coords}
          strokeColor={edgeOf(color)}
          strokeWidth={3.5}
          lineDashPattern={dashes[color]}
          geodesic
          zIndex={3}
        />
        <Polyline
          coordinates={coords}
          strokeColor={color}
          strokeColors={!isSingle && colors.length ? colors : undefined}
          strokeWidth={isIOS ? 1.5 : 1}
          lineDashPattern={dashes[color]}
          geodesic
          zIndex={4}
        />
        {fpla &&
          coords.map((point, place) => (
            <Marker
              // biome-ignore lint/suspicious/noArrayIndexKey: a plan may pass a waypoint twice.
              key={place}
              identifier={`waypoint-${fid}-${index}-${place}`}
              coordinate={point}
              anchor={center}
              flat
              tracksViewChanges={false}
              zIndex={3}
            >
              <View style={styles.waypoint} />
            </Marker>
          ))}
      </>
    )
  },
  // A new colour alone is no reason to draw a long line again.
  (before, now) => before.trail.coords === now.trail.coords,
)

const styles = StyleSheet.create({
  waypoint: { width: 9, height: 9, borderWidth: 3, borderColor: planColor, borderRadius: 5 },
})
