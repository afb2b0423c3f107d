import { useState } from 'react'
import { Circle } from '@/platform/map/MapView'
import { calculatePositionOfSun, getShadowPosition, getShadowRadiusFromAngle } from './grounds/sun'

const night = 'rgba(0, 0, 0, 0.2)'
const sunset = getShadowRadiusFromAngle(0.566666)
const endOfTwilight = getShadowRadiusFromAngle(6)

/** Shades the night, and deep night once more. The shadow stays as it was when the layer appeared. */
export function QZNiteLayer() {
  const [center] = useState(() => getShadowPosition(calculatePositionOfSun(new Date())))
  return (
    <>
      <Circle center={center} radius={sunset} fillColor={night} zIndex={4} />
      <Circle center={center} radius={endOfTwilight} fillColor={night} zIndex={3} />
    </>
  )
}
