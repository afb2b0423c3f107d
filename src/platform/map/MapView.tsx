import { useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react'
import { type LayoutChangeEvent, type LayoutRectangle, StyleSheet, View } from 'react-native'
import NativeMap from 'react-native-maps'
import { cameraCalls } from './phone/cameraCalls'
import { PolygonsContext, PressablePolygons } from './phone/polygons'
import type { MapHandle, MapViewComponent, Region } from './types'

export { Marker } from './phone/Marker'
export { Circle, GeoJson, Polygon, Polyline, UrlTile } from './phone/shapes'

const WORLD: Region = { latitude: 0, longitude: 0, latitudeDelta: 120, longitudeDelta: 60 }

export const MapView: MapViewComponent = ({
  ref,
  children,
  onLayout,
  onGroundReady,
  // Their maps know nothing like it.
  quietNames: _quietNames,
  creditHeight: _creditHeight,
  minZoomLevel = 0,
  style,
  testID,
  ...props
}) => {
  const map = useRef<NativeMap>(null)
  const region = useRef(props.initialRegion ?? WORLD)
  const size = useRef<LayoutRectangle>(undefined)
  const isHidden = useRef(false)
  const latest = useRef({ onLayout, onGroundReady })
  const [polygons] = useState(() => new PressablePolygons())
  const [hasSize, setHasSize] = useState(false)
  const [isMapReady, setIsMapReady] = useState(false)
  const isReady = hasSize && isMapReady
  // A map that only shows something leaves the touches to what holds it.
  const takesTouches =
    props.scrollEnabled !== false || props.zoomEnabled !== false || !!(props.onPanDrag || props.onLongPress)

  useImperativeHandle<MapHandle | null, MapHandle | null>(
    ref,
    () => (isReady ? cameraCalls(map.current!, () => ({ ...size.current!, region: region.current })) : null),
    [isReady],
  )
  useLayoutEffect(() => {
    latest.current = { onLayout, onGroundReady }
  })
  useEffect(() => {
    if (!isReady) return
    latest.current.onLayout?.()
    latest.current.onGroundReady?.()
  }, [isReady])

  // A map that is pushed out of sight keeps the size and the region that it last showed.
  function takeSize({ nativeEvent: { layout } }: LayoutChangeEvent) {
    isHidden.current = layout.width <= 1 || layout.height <= 1
    if (isHidden.current) return
    size.current = layout
    setHasSize(true)
  }

  return (
    <View style={style} testID={testID} pointerEvents={takesTouches ? 'auto' : 'none'}>
      <NativeMap
        {...props}
        ref={map}
        style={StyleSheet.absoluteFill}
        initialCamera={props.initialCamera && { heading: 0, pitch: 0, ...props.initialCamera }}
        // Android takes only a whole number at first.
        minZoomLevel={isMapReady ? minZoomLevel : Math.ceil(minZoomLevel)}
        onMapReady={() => setIsMapReady(true)}
        onLayout={takeSize}
        onRegionChange={
          props.onRegionChange && ((now: Region) => isHidden.current || props.onRegionChange?.(now))
        }
        onRegionChangeComplete={(now: Region) => {
          if (isHidden.current) return
          region.current = now
          props.onRegionChangeComplete?.(now)
        }}
        onLongPress={() => props.onLongPress?.()}
        onPanDrag={props.onPanDrag && (() => props.onPanDrag?.())}
        showsPointsOfInterests={false}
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
        <PolygonsContext value={polygons}>{children}</PolygonsContext>
      </NativeMap>
    </View>
  )
}
