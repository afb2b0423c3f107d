/*
 * Shows the map alone, with overlays chosen for the tests that load this page. Handlers push names
 * to `events`, and the handles the tests need are put on `window`. Overlays are mounted in a
 * second step, once the map has had its layout. Markers can then be moved through their refs, past
 * React, while `draws` counts what React itself renders.
 */
import { createRef, Profiler, useState } from 'react'
import { createRoot } from 'react-dom/client'
import { Text, View } from 'react-native'
import { Circle, MapView, Marker, Polygon, Polyline } from '@/platform/map/MapView'
import type { MapHandle, MapViewProps, MarkerHandle } from '@/platform/map/types'

const map = createRef<MapHandle>()
const aircraft = Array.from({ length: 199 }, () => createRef<MarkerHandle>())
const labels = Array.from({ length: 199 }, () => createRef<MarkerHandle>())
/**
 * A ring around nearly the whole world. The corners at longitude 0 keep each edge below 180
 * degrees; a single edge from -179.999999 to 179.999999 could be taken the short way round.
 */
const world = [
  [85, 0],
  [85, -179.999999],
  [-85, -179.999999],
  [-85, 0],
  [-85, 179.999999],
  [85, 179.999999],
].map(([latitude, longitude]) => ({ latitude: latitude!, longitude: longitude! }))
const restriction = [
  { latitude: 44, longitude: 9 },
  { latitude: 46, longitude: 9 },
  { latitude: 46, longitude: 12 },
  { latitude: 44, longitude: 12 },
]
/**
 * The drawing is encoded because a bare `#` in its colour would end the data and begin a fragment.
 */
const picture = {
  uri: `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32"><path d="M16 0l16 32H0z" fill="#c33"/></svg>')}`,
  width: 32,
  height: 32,
}

/**
 * Fills columns of 14 from south to north: index 30 gives latitude 48 + 2 * 0.2 = 48.4 and
 * longitude 8 + 2 * 0.25 = 8.5. All places lie at 48 or further north, clear of those the tests
 * press.
 */
const placeOf = (index: number, shift = 0) => ({
  latitude: 48 + (index % 14) * 0.2 + shift,
  longitude: 8 + Math.floor(index / 14) * 0.25 + shift,
})

/**
 * A place that cannot be drawn. The marker, line and circle given it must not keep the rest of the
 * map from working.
 */
const nowhere = { latitude: Number.NaN, longitude: 10 }

const events: string[] = []
let draws = 0

/**
 * Needs the markers mounted, as it uses their refs unchecked. The first step runs at once and the
 * others one per animation frame; 30 frames end with a shift of 30 / 500 = 0.06 degrees.
 */
function glide(frames: number) {
  return new Promise<void>(resolve => {
    const step = (frame: number) => {
      aircraft.forEach((marker, i) => {
        marker.current!.setCoordinates(placeOf(i, frame / 500))
      })
      labels.forEach((label, i) => {
        label.current!.setCoordinates(placeOf(i, frame / 500))
      })
      if (frame < frames) requestAnimationFrame(() => step(frame + 1))
      else resolve()
    }
    step(1)
  })
}

function Page() {
  const [isReady, setIsReady] = useState(false)
  // Spread last over the map's own props, so these win. Setting them replaces the whole set, and
  // `{}` restores the defaults.
  const [props, setProps] = useState<Partial<MapViewProps>>({})
  Object.assign(window, { map, events, glide, setProps, reactDraws: () => draws })
  return (
    <Profiler id="map" onRender={() => draws++}>
      <MapView
        ref={map}
        testID="map"
        mapType="standard"
        initialRegion={{ latitude: 47, longitude: 10, latitudeDelta: 10, longitudeDelta: 10 }}
        onLayout={() => setIsReady(true)}
        onGroundReady={() => Object.assign(window, { hasGround: true })}
        onRegionChangeComplete={() => events.push('region')}
        onLongPress={() => events.push('long press')}
        style={{ flex: 1 }}
        {...props}
      >
        {isReady && (
          <>
            <Polygon coordinates={world} zIndex={2} onPress={() => events.push('ground')} />
            <Polygon coordinates={restriction} zIndex={3} onPress={() => events.push('restriction')} />
            <Marker coordinate={nowhere} image={picture} />
            <Polyline coordinates={[nowhere]} />
            <Circle center={nowhere} radius={1000} fillColor="#000" />
            <Marker
              identifier="low"
              coordinate={{ latitude: 45, longitude: 10 }}
              image={picture}
              onPress={() => events.push('low')}
            />
            <Marker
              identifier="high"
              coordinate={{ latitude: 45, longitude: 10 }}
              image={picture}
              zIndex={1}
              onPress={() => events.push('high')}
            />
            <Marker coordinate={{ latitude: 45, longitude: 10 }} image={picture} zIndex={2} />
            {aircraft.map((marker, i) => (
              <Marker key={i.toString()} ref={marker} coordinate={placeOf(i)} image={picture} />
            ))}
            {labels.map((label, i) => (
              <Marker key={i.toString()} ref={label} coordinate={placeOf(i)} anchor={{ x: 0, y: 0 }}>
                <View>
                  <Text>{`DLH${i}`}</Text>
                </View>
              </Marker>
            ))}
          </>
        )}
      </MapView>
    </Profiler>
  )
}

createRoot(document.getElementById('root')!).render(<Page />)
