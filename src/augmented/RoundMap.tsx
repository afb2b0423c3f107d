/*
 * Draws a round map centred on the user, with a marker for each flight, and keeps its camera in
 * step with range, size, heading and position. Headings arrive through arEvents and land in state:
 * on iOS they rotate the view around the map, elsewhere they go into the camera. cameraOf builds a
 * full camera from the stored position; the first one is handed over as a prop, later ones go
 * through the map's ref in useCamera. A press switches the entry of looks, which feeds both the
 * styles and the zoom.
 */
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react'
import { Pressable, View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { StyleSheet } from 'react-native-unistyles'
import type { MarkerInfo } from '@/api/markers/types'
import { useDidMountEffect } from '@/core/useDidMountEffect'
import { t } from '@/i18n/i18n'
import { baseMap } from '@/map/baseMap'
import { QZMarker } from '@/map/QZMarker'
import { arEvents } from '@/platform/ar'
import { MapView } from '@/platform/map/MapView'
import type { MapHandle } from '@/platform/map/types'
import { getState } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { isIOS } from '@/ui/screen'
import { B4 } from '@/ui/text/Type'
import type { ARFlight } from './arFlights'
import { calcZoomFromKm } from './mapZoom'

/**
 * Each width must also be a key of the curves in calcZoomFromKm, and `as const` lets the compiler
 * check that. The disc of the map is a little narrower than the frame, which leaves a rim: (110 -
 * 106) / 2 = 2 points when small, 4 when large.
 */
const looks = {
  sm: { width: 110, map: 106, corner: 4, dot: 8, ring: 1, text: { fontSize: 8, lineHeight: 12 } },
  md: {
    width: 200,
    map: 192,
    corner: 8,
    dot: 16,
    ring: 2,
    text: { fontSize: 14, lineHeight: 18, padding: 2 },
  },
} as const
type Look = (typeof looks)[keyof typeof looks]

/**
 * The tangent of 15 degrees turns a radius into a height: 50 km give 50 * 1000 / 0.2679, about
 * 186,600 metres of altitude.
 */
const tan15 = 0.2679491924311227
const slowly = { duration: 1000 }

/**
 * Reads the store at the moment of the call and subscribes to nothing, so a moved user reaches the
 * camera only when an effect or a layout asks again.
 */
function userPosition() {
  const { lat, lng } = getState().settings.location
  return { latitude: lat, longitude: lng }
}

/** The camera that shows so many kilometres around the user. Apple's maps are turned as a whole instead. */
const cameraOf = (range: number, look: Look, heading: number) => ({
  center: userPosition(),
  pitch: 0,
  ...(isIOS
    ? { altitude: (range * 1000) / tan15, heading: 0, zoom: 1 }
    : { altitude: 0, heading, zoom: calcZoomFromKm(range, look.width) }),
})

function useHeading() {
  const [heading, setHeading] = useState(0)
  useEffect(
    () =>
      arEvents.on('heading', event => {
        // Whole degrees keep the renders down: 90.2 and 90.9 both set 90, which React takes as no
        // change. A heading that is not a finite number leaves the last one standing.
        if (Number.isFinite(event.heading)) setHeading(Math.trunc(event.heading))
      }),
    [],
  )
  return heading
}

function useCamera(map: RefObject<MapHandle | null>, range: number, look: Look, heading: number) {
  const location = useSelector(state => state.settings.location)
  const camera = () => cameraOf(range, look, heading)

  // Apple's maps take an altitude only once they stand.
  const start = useEffectEvent(() => map.current?.animateCamera(camera(), slowly))
  useEffect(() => {
    if (!isIOS) return
    // The timer is set once, yet `start` is an effect event, so it aims with the range, look and
    // heading of the moment it fires.
    const timer = setTimeout(() => start(), 1000)
    return () => clearTimeout(timer)
  }, [])
  useDidMountEffect(() => map.current?.animateCamera(camera(), slowly), [range, look])
  // Without animation, since headings may follow one another quickly. On iOS the rotated view does
  // this work and the camera stays as it is.
  useDidMountEffect(() => isIOS || map.current?.setCamera(camera()), [heading])
  // Passes the centre alone, so a step of the user asks for no new zoom or heading.
  useDidMountEffect(() => map.current?.animateCamera({ center: userPosition() }, slowly), [location])

  return {
    /** For a map that has just come: what happened before passed it by. */
    aim: () => map.current?.setCamera(camera()),
  }
}

interface RoundMapProps {
  flights: ARFlight[]
  range: number // kilometres
}

/** The aircraft around the user, turned as the phone is. A press makes it larger or smaller. */
export function RoundMap({ flights, range }: RoundMapProps) {
  const map = useRef<MapHandle>(null)
  const [size, setSize] = useState<keyof typeof looks>('sm')
  const look = looks[size]
  const heading = useHeading()
  // Worked out on the first render only, so `initialCamera` stays the same object while heading
  // and range change.
  const [camera] = useState(() => cameraOf(range, look, heading))
  const { aim } = useCamera(map, range, look, heading)
  const layer = useSelector(state => state.mapOptions.layer)
  const colorScheme = useSelector(state => state.settings.colorScheme)

  // A heading of 90 rotates the iOS map by 270 degrees, which brings east to the top. The shade
  // darkens all but a wedge that opens upwards from the centre. The Pressable comes last and fills
  // the frame, so it lies over the map and takes the presses.
  return (
    <View style={styles.frame(look)}>
      <View style={[disc(look.map), isIOS && { transform: [{ rotate: `${360 - heading}deg` }] }]}>
        <MapView
          ref={map}
          testID="ar-map"
          {...baseMap(layer, 0, colorScheme)}
          noMapText={t('browserCannotDrawMap')}
          initialCamera={camera}
          onLayout={aim}
          scrollEnabled={false}
          zoomEnabled={false}
          pitchEnabled={false}
          style={styles.ground}
        >
          {flights.map(flight => (
            <Aircraft key={flight.fid} {...flight} />
          ))}
        </MapView>
      </View>
      <View style={[styles.shade, disc(look.map)]}>
        <Svg width={look.map} height={look.map} viewBox="0 0 4 4">
          <Path d="M0 0H1L2 2L3 0H4V4H0Z" fill="#00000066" />
        </Svg>
      </View>
      <View style={styles.user(look)} />
      <B4 code style={[styles.heading, look.text]}>{`${String(heading).padStart(3, '0')}°`}</B4>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('map')}
        aria-expanded={size === 'md'}
        onPress={() => setSize(size === 'sm' ? 'md' : 'sm')}
        style={StyleSheet.absoluteFill}
      />
    </View>
  )
}

/**
 * Fills only the marker fields listed here, hence the cast. An id that is not numeric becomes 0
 * for the marker, while `data.id` keeps the text.
 */
function Aircraft({ fid, coords, svd, altitude, heading, aircraft }: ARFlight) {
  const info = { fch: svd, fal: altitude, model: aircraft.type, angle: heading } as MarkerInfo
  return (
    <QZMarker
      data={{ id: String(fid), coords, info, fakePos: false }}
      id={Number(fid) || 0}
      zoom={6}
      labels={false}
      mapOptions={{}}
    />
  )
}

const disc = (width: number) =>
  ({ width, height: width, borderRadius: width / 2, overflow: 'hidden' }) as const

const styles = StyleSheet.create(({ colors, shadows }) => ({
  // The centring also places the shade and the user's dot, which are absolute but have no offsets.
  // The top right corner is nearly square because the heading is written there.
  frame: ({ width, corner }: Look) => ({
    alignItems: 'center',
    justifyContent: 'center',
    width,
    height: width,
    borderRadius: width / 2,
    borderTopRightRadius: corner,
    backgroundColor: colors.background,
    ...shadows.$5,
  }),
  // Its foot, where the makers of its data are named, lies outside the circle: the main map names them.
  ground: { position: 'absolute', top: -24, right: -24, bottom: -24, left: -24 },
  shade: { position: 'absolute' },
  user: ({ dot, ring }: Look) => ({
    position: 'absolute',
    width: dot,
    height: dot,
    borderRadius: dot / 2,
    borderWidth: ring,
    borderColor: colors.light,
    backgroundColor: colors.primary.$100,
  }),
  heading: { position: 'absolute', top: 0, right: 0 },
}))
