import { useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react'
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native'
import NativeMap from 'react-native-maps'
import { device } from '@/platform/device'
import { wholeSpan } from './geo/view'
import { cameraCalls, type Shown } from './phone/cameraCalls'
import { LinePool, LinePoolContext } from './phone/linePool'
import { onGlobe } from './phone/NativeMarker'
import { Lines } from './phone/shapes'
import { Touches, TouchesContext } from './phone/touches'
import type { MapHandle, MapViewComponent, Region } from './types'

export { Marker } from './phone/Marker'
export { Circle, GeoJson, Polygon, Polyline, UrlTile } from './phone/shapes'

const WORLD: Region = { latitude: 0, longitude: 0, latitudeDelta: 120, longitudeDelta: 60 }
const PATIENCE = 5000 // ms; without Google's services a phone never gets a map, and the rest of the app still works

export const MapView: MapViewComponent = ({
  ref,
  children,
  onLayout,
  onGroundReady,
  // Their maps know nothing like it.
  quietNames: _quietNames,
  creditHeight: _creditHeight,
  noMapText: _noMapText,
  minZoomLevel = 0,
  style,
  testID,
  ...props
}) => {
  const map = useRef<NativeMap>(null)
  const [shown] = useState<Shown>({
    region: props.initialRegion ?? WORLD,
    width: 0,
    height: 0,
    minZoomLevel,
  })
  const isHidden = useRef(false)
  const latest = useRef({ onLayout, onGroundReady })
  const [touches] = useState(() => new Touches(place => map.current?.pointForCoordinate(place)))
  const [lines] = useState(() => new LinePool())
  const [hasSize, setHasSize] = useState(false)
  const [isMapReady, setIsMapReady] = useState(false)
  const [isMissing, setMissing] = useState(false)
  const [plainType, setPlainType] = useState<string>()
  const isReady = hasSize && isMapReady
  const isSettled = isReady || isMissing
  // A map that only shows something leaves the touches to what holds it.
  const takesTouches =
    props.scrollEnabled !== false || props.zoomEnabled !== false || !!(props.onPanDrag || props.onLongPress)

  useImperativeHandle<MapHandle | null, MapHandle | null>(
    ref,
    () =>
      isReady
        ? {
            ...cameraCalls(map.current!, shown),
            pointForCoordinate: coordinate => map.current!.pointForCoordinate(onGlobe(coordinate)),
            takeSnapshot: () => map.current!.takeSnapshot({ format: 'png', result: 'file' }),
          }
        : null,
    [isReady, shown],
  )
  useLayoutEffect(() => {
    latest.current = { onLayout, onGroundReady }
    shown.minZoomLevel = minZoomLevel
  })
  useEffect(() => {
    if (!hasSize || isMapReady) return
    const timer = setTimeout(() => setMissing(true), PATIENCE)
    return () => clearTimeout(timer)
  }, [hasSize, isMapReady])
  useEffect(() => {
    if (!isSettled) return
    latest.current.onLayout?.()
    latest.current.onGroundReady?.()
  }, [isSettled])
  useEffect(() => setPlainType(props.mapType), [props.mapType])

  // A map that is pushed out of sight keeps the size and the region that it last showed.
  function takeSize({ nativeEvent: { layout } }: LayoutChangeEvent) {
    isHidden.current = layout.width <= 1 || layout.height <= 1
    if (isHidden.current) return
    shown.width = layout.width
    shown.height = layout.height
    setHasSize(true)
  }

  return (
    <View style={style} testID={testID} pointerEvents={takesTouches ? 'auto' : 'none'}>
      <NativeMap
        {...props}
        ref={map}
        style={StyleSheet.absoluteFill}
        initialCamera={props.initialCamera && { heading: 0, pitch: 0, ...props.initialCamera }}
        // Android keeps the first one for good; there the dark look is a style of the light map.
        userInterfaceStyle={device.os === 'ios' ? props.userInterfaceStyle : 'light'}
        minZoomLevel={minZoomLevel}
        onMapReady={() => setIsMapReady(true)}
        onLayout={takeSize}
        onRegionChange={
          props.onRegionChange &&
          ((now: Region) => isHidden.current || props.onRegionChange?.(wholeSpan(now)))
        }
        onRegionChangeComplete={(now: Region) => {
          if (isHidden.current) return
          shown.region = wholeSpan(now)
          props.onRegionChangeComplete?.(shown.region)
        }}
        onLongPress={() => props.onLongPress?.()}
        onPanDrag={props.onPanDrag && (() => props.onPanDrag?.())}
        // Apple's map shows them again with each new type, and listens only to a change.
        showsPointsOfInterests={plainType !== props.mapType}
        userLocationPriority="balanced" // else Android asks its satellites all the time
        showsCompass={false}
        showsScale={false}
        showsBuildings={false}
        showsTraffic={false}
        showsIndoors={false}
        showsIndoorLevelPicker={false}
        showsMyLocationButton={false}
        toolbarEnabled={false}
        zoomControlEnabled={false}
        loadingEnabled={false}
        cacheEnabled={false}
        moveOnMarkerPress={false}
      >
        <TouchesContext value={touches}>
          <LinePoolContext value={lines}>{children}</LinePoolContext>
        </TouchesContext>
        <Lines pool={lines} />
      </NativeMap>
    </View>
  )
}
