import { useEffect, useImperativeHandle, useLayoutEffect, useMemo, useRef, useState } from 'react'
import { View } from 'react-native'
import { throwLater } from '@/platform/base/guard'
import { registerSnapshot } from '@/platform/web/snapshots'
import { Attribution } from './elements/Attribution'
import { Callout } from './elements/Callout'
import { MapContext } from './elements/mapContext'
import { NoMap } from './elements/NoMap'
import { UserDot } from './elements/UserDot'
import { loadMapCode } from './mapCode'
import type { MarkerRecord } from './markers'
import { shownMaps } from './shownMaps'
import type { MapHandle, MapViewComponent } from './types'
import type { WebMap } from './webMap'

export { Marker } from './elements/Marker'
export { Circle, GeoJson, Polygon, Polyline, UrlTile } from './elements/shapeElements'

const canDraw = () => !!document.createElement('canvas').getContext('webgl2')

export const MapView: MapViewComponent = ({ ref, ...props }) => {
  const host = useRef<HTMLDivElement>(null)
  const latest = useRef(props)
  const [code, setCode] = useState<typeof import('./webMap')>()
  const [map, setMap] = useState<WebMap>()
  const [copies, setCopies] = useState(1)
  const [callout, setCallout] = useState<MarkerRecord>()
  const [isWebGlMissing, setWebGlMissing] = useState(false)
  const [fault, setFault] = useState<{ error: unknown }>()
  if (fault) throw fault.error // for the fault boundary: where it came up, none would hear of it

  useLayoutEffect(() => {
    latest.current = props
    map?.setProps(props)
  })

  useEffect(() => {
    loadMapCode().then(setCode, error => setFault({ error }))
  }, [])

  // The map begins when its code is there and the view has its size, and stays for the view's life.
  useEffect(() => {
    if (!code) return
    let started: WebMap | undefined
    const start = () => {
      if (started || host.current!.clientHeight <= 1) return
      try {
        started = new code.WebMap(host.current!, latest.current, { copies: setCopies, callout: setCallout })
        setMap(started)
      } catch (error) {
        sizes.disconnect()
        if (canDraw()) return setFault({ error })
        // Without WebGL the rest of the app still works, and waits only for this.
        setWebGlMissing(true)
        latest.current.onLayout?.()
        latest.current.onGroundReady?.()
        throwLater(error)
      }
    }
    const sizes = new ResizeObserver(start)
    sizes.observe(host.current!)
    start()
    return () => {
      sizes.disconnect()
      started?.remove()
    }
  }, [code])

  useImperativeHandle<MapHandle | null, MapHandle | null>(ref, () => map?.handle ?? null, [map])
  useEffect(() => {
    if (!map) return
    const { testID } = latest.current
    shownMaps.set(testID, map)
    const forgetSnapshot = registerSnapshot(map.host, map.handle.takeSnapshot)
    latest.current.onLayout?.()
    return () => {
      if (shownMaps.get(testID) === map) shownMaps.delete(testID)
      forgetSnapshot()
    }
  }, [map])

  const context = useMemo(() => map && { map, copies }, [map, copies])
  return (
    <View style={props.style} testID={props.testID}>
      <div ref={host} style={{ position: 'absolute', inset: 0, contain: 'strict' }} />
      {context && (
        <MapContext value={context}>
          {props.children}
          {props.showsUserLocation && <UserDot />}
          {callout && <Callout marker={callout} />}
        </MapContext>
      )}
      {isWebGlMissing && <NoMap>{props.noMapText}</NoMap>}
      <Attribution
        mapType={props.mapType}
        customMapStyle={props.customMapStyle}
        bottom={props.creditHeight}
      />
    </View>
  )
}
