/*
 * Shows one map with as many aircraft and labels as the address asks for, and moves them on
 * command. React only sets the markers up, at their places for time 0. From then on `run` goes
 * through the refs straight to the map in each animation frame, so the movement itself asks for no
 * render. `run` hangs on `window`, where a script outside of the page can call it with the kind of
 * movement and its duration.
 */
import { createRef, useState } from 'react'
import { createRoot } from 'react-dom/client'
import { Text, View } from 'react-native'
import { MapView, Marker } from '../../src/platform/map/MapView'
import type { MapHandle, MarkerHandle } from '../../src/platform/map/types'

const query = new URLSearchParams(location.search)
/**
 * A parameter that is missing reads as null, which becomes 0: a map without markers.
 */
const count = Number(query.get('markers'))
const labelCount = Number(query.get('labels'))
const center = { latitude: 49, longitude: 10 }

const picture = {
  uri: `data:image/svg+xml,${encodeURIComponent(
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32"><path d="M16 2l3 11 11 6v3l-11-3-1 7 4 3v2l-6-2-6 2v-2l4-3-1-7-11 3v-3l11-6z" fill="#fc3" stroke="#000"/></svg>',
  )}`,
  width: 32,
  height: 32,
}

const map = createRef<MapHandle>()
const markers = Array.from({ length: count }, () => createRef<MarkerHandle>())
const labels = Array.from({ length: labelCount }, () => createRef<MarkerHandle>())

// Spread evenly over the view, each on a small round of its own: about half a point in every frame.
const placeAt = (index: number, time: number) => {
  // The fractions scatter the indexes over 6 by 10 degrees around the centre: index 1 circles
  // about latitude 49.71 and longitude 12.55. The angle grows by one radian a second, so a round
  // takes about 6.3 seconds, and the index shifts its start.
  const angle = index + time / 1000
  return {
    latitude: center.latitude + ((index * 0.618034) % 1) * 6 - 3 + Math.sin(angle) * 0.35,
    longitude: center.longitude + ((index * 0.754878) % 1) * 10 - 5 + Math.cos(angle) * 0.5,
  }
}

function moveMarkers(time: number) {
  markers.forEach((marker, index) => {
    // The refs are filled only when the markers are mounted, so a call before the map's first
    // layout throws here.
    marker.current!.setCoordinates(placeAt(index, time))
  })
  // A label has the same place as the aircraft of its index, so the two travel together.
  labels.forEach((label, index) => {
    label.current!.setCoordinates(placeAt(index, time))
  })
}

/**
 * The centre circles by 1 degree of latitude and 2 of longitude, once in about 4.4 seconds.
 */
function moveMap(time: number) {
  const [latitude, longitude] = [49 + Math.sin(time / 700), 10 + Math.cos(time / 700) * 2]
  map.current!.setCamera({ center: { latitude, longitude } })
}

const moves = { markers: moveMarkers, map: moveMap }

/** Lets markers or the map move for a while; answers with the number of frames. */
function run(what: keyof typeof moves, duration: number) {
  return new Promise<number>(resolve => {
    const start = performance.now()
    let frames = 0
    const step = (time: number) => {
      moves[what](time)
      // The frame that reaches the duration still moves and counts, so the answer is at least 1
      // and can be divided by.
      frames++
      if (time - start < duration) requestAnimationFrame(step)
      else resolve(frames)
    }
    requestAnimationFrame(step)
  })
}
Object.assign(window, { run })

function Page() {
  // Markers wait for the map's first layout; later layouts set the same value and change nothing.
  const [isReady, setIsReady] = useState(false)
  return (
    <MapView
      ref={map}
      testID="map"
      mapType="standard"
      initialCamera={{ center, zoom: 6 }}
      onLayout={() => setIsReady(true)}
      style={{ flex: 1 }}
    >
      {isReady &&
        markers.map((marker, index) => (
          <Marker
            key={index.toString()}
            ref={marker}
            coordinate={placeAt(index, 0)}
            image={picture}
            anchor={{ x: 0.5, y: 0.5 }}
            rotation={(index * 37) % 360}
            flat
          />
        ))}
      {isReady &&
        labels.map((label, index) => (
          <Marker key={index.toString()} ref={label} coordinate={placeAt(index, 0)} anchor={{ x: 0, y: 0 }}>
            <View style={{ margin: 12, padding: 4, borderRadius: 6, backgroundColor: 'rgba(0, 0, 0, 0.3)' }}>
              <Text style={{ color: '#ffffff', fontSize: 11 }}>{`DLH${index}`}</Text>
              <Text style={{ color: '#ffffff', fontSize: 10 }}>FRA LIS</Text>
            </View>
          </Marker>
        ))}
    </MapView>
  )
}

createRoot(document.getElementById('root')!).render(<Page />)
