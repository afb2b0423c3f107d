/*
 * Draws a runway's line with its cross bars and its name. Each mark gets its place from one
 * function that interpolates between the two ends, and all of them share one rotation. The bars'
 * length follows the zoom.
 */
import { memo } from 'react'
import type { RunwayRecord } from '@/contract/airports'
import { Marker, Polyline } from '@/platform/map/MapView'
import { Text } from '@/platform/text'
import { isIOS } from '@/ui/screen'
import { RunwayBar } from './RunwayBar'
import { runwayColor } from './runwayLook'

/**
 * Tenths of the line. Steps 5 and 10 get bars of double length: 20 instead of 10 at zoom 10.
 */
const steps = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10]

/** The extended centre line of a runway, with a bar at its start, ten ticks and the runway's name at the end. */
export const Runway = memo(({ runway, zoom }: { runway: RunwayRecord; zoom: number }) => {
  // A course_real of 0 is kept, as only null or undefined falls back to course.
  const rotation = runway.course_real ?? runway.course
  // From latitude 50 to 50.2, a share of 0.5 gives 50.1.
  const placeAt = (share: number) => ({
    latitude: runway.lat + (runway.endLat - runway.lat) * share,
    longitude: runway.lon + (runway.endLon - runway.lon) * share,
  })
  return (
    <>
      <Polyline
        coordinates={[placeAt(0), placeAt(1)]}
        strokeColor={runwayColor}
        strokeWidth={2}
        geodesic
        zIndex={2}
      />
      <RunwayBar coordinate={placeAt(0)} rotation={rotation} length={zoom} thickness={5} />
      {steps.map(step => (
        <RunwayBar
          key={step}
          coordinate={placeAt(step / 10)}
          rotation={rotation}
          length={step % 5 ? zoom : 2 * zoom}
          thickness={2}
        />
      ))}
      {!!runway.runway && (
        <Marker coordinate={placeAt(1)} rotation={rotation} anchor={{ x: 0.5, y: 0 }} flat zIndex={1}>
          <Text style={label}>{runway.runway}</Text>
        </Marker>
      )}
    </>
  )
})

const label = { marginTop: isIOS ? 22 : 0, fontSize: 14, fontWeight: 'bold', color: runwayColor } as const
