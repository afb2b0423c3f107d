import { Fragment, useContext, useEffect, useLayoutEffect, useRef } from 'react'
import {
  Geojson,
  Circle as NativeCircle,
  Polygon as NativePolygon,
  Polyline as NativePolyline,
  UrlTile as NativeUrlTile,
} from 'react-native-maps'
import type { LatLng } from '@/platform/capabilities'
import { device } from '@/platform/device'
import { isCoordinate } from '@/platform/map/geo/mercator'
import { circleShape } from '@/platform/map/shapes/rings'
import type {
  CircleProps,
  GeoJsonProps,
  PolygonProps,
  PolylineProps,
  UrlTileProps,
} from '@/platform/map/types'
import { Held, useHeld } from './held'
import { BorrowedLine, type LinePool, PooledLines } from './linePool'
import { androidLine, appleLines, lineKey } from './lines'
import { TouchesContext } from './touches'
import { worldParts } from './worldParts'

// Colours that are missing end the app on Android, or are black.
const CLEAR = 'rgba(0,0,0,0)'

// The phone's map ends the app over a place that it cannot read.
const readable = (coordinates: LatLng[] = []) => coordinates.filter(isCoordinate)

const isAndroid = device.os === 'android'

/**
 * Goes up whenever shapes have to be made anew: Apple's map knows no order but that in which they came, and takes a
 * polygon that changes, as the dimmer does, for one that has just come.
 */
const stack = new Held(0)

const drawLine = (props: PolylineProps) => (
  <NativePolyline
    key={lineKey(props)}
    lineJoin="round"
    lineCap={props.lineDashPattern ? 'butt' : 'round'} // Android makes dots of dashes with round ends
    tappable={false}
    {...props}
    {...(isAndroid && androidLine(props, device.window().scale))}
    coordinates={readable(props.coordinates)}
  />
)

const AppleLine = (props: PolylineProps) => <Fragment key={useHeld(stack)}>{applePieces(props)}</Fragment>

function applePieces({ strokeColors, ...props }: PolylineProps) {
  if (!strokeColors?.length || !props.geodesic) return drawLine(props)
  return appleLines({ coordinates: readable(props.coordinates), strokeColors }).map((line, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a piece is known by its place.
    <Fragment key={index}>{drawLine({ ...props, ...line, geodesic: false })}</Fragment>
  ))
}

export const Polyline = isAndroid ? BorrowedLine : AppleLine

/** The lines that `Polyline` borrows. */
export const Lines = ({ pool }: { pool: LinePool }) => <PooledLines pool={pool} draw={drawLine} />

export function Polygon({
  identifier,
  onPress,
  fillColor = CLEAR,
  strokeColor = CLEAR,
  ...props
}: PolygonProps) {
  const touches = useContext(TouchesContext)
  const latest = useRef({ ...props, onPress })
  useLayoutEffect(() => {
    latest.current = { ...props, onPress }
  })
  useEffect(() => touches.add(latest), [touches])
  const shownColor = useRef(fillColor)
  useEffect(() => {
    if (isAndroid || shownColor.current === fillColor) return
    shownColor.current = fillColor
    stack.set(stack.get() + 1)
  }, [fillColor])
  const coordinates = readable(props.coordinates)
  if (coordinates.length === 0) return null // Android ends the app over it
  return (
    <NativePolygon
      {...props}
      fillColor={fillColor}
      strokeColor={strokeColor}
      coordinates={coordinates}
      tappable={!!onPress}
      onPress={({ nativeEvent }) => touches.onPolygon(nativeEvent.coordinate!)}
    />
  )
}

const FAR = 1_000_000 // metres, up to which a disc does for a circle on the globe

export function Circle({ fillColor = CLEAR, strokeColor = CLEAR, strokeWidth = 1, ...props }: CircleProps) {
  const turn = useHeld(stack)
  const { center, radius, zIndex } = props
  if (!isCoordinate(center)) return null
  const colors = { fillColor, strokeColor }
  // Apple's map makes a disc of the night, too.
  if (!isAndroid && radius > FAR)
    return worldParts(circleShape(center, radius).area).map((part, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a part is known by its place.
      <NativePolygon key={`${turn} ${index}`} coordinates={part} {...colors} zIndex={zIndex} />
    ))
  return (
    <NativeCircle
      key={turn}
      {...props}
      {...colors}
      strokeWidth={isAndroid ? strokeWidth * device.window().scale : strokeWidth} // there in pixels
    />
  )
}

export const UrlTile = ({ cdnUrl, cdnSuffix, ...props }: UrlTileProps) => <NativeUrlTile {...props} />

export const GeoJson = (props: GeoJsonProps) => <Geojson key={useHeld(stack)} {...props} />
