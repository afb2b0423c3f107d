/*
 * Turns both ends into unit vectors, blends them in equal steps of angle and reads degrees back
 * from each blend.
 */
import type { LatLng } from '@/platform/capabilities'

const RADIAN = Math.PI / 180

type Vector = readonly [number, number, number]

function direction({ latitude, longitude }: LatLng): Vector {
  const across = Math.cos(latitude * RADIAN)
  return [
    across * Math.cos(longitude * RADIAN),
    across * Math.sin(longitude * RADIAN),
    Math.sin(latitude * RADIAN),
  ]
}

/** Points on the shortest way, at most a degree apart; without `from`, with `to` as it was given. */
export function greatCircle(from: LatLng, to: LatLng): LatLng[] {
  const start = direction(from)
  const end = direction(to)
  // Rounding can push the product just past 1 for equal places, where `acos` would give NaN.
  const angle = Math.acos(
    Math.max(-1, Math.min(1, start[0] * end[0] + start[1] * end[1] + start[2] * end[2])),
  )
  // 2.5 degrees make 3 steps, so two points come before `to`.
  const steps = Math.ceil(angle / RADIAN)
  const points: LatLng[] = []
  for (let i = 1; i < steps; i++) {
    // Not divided by the sine of `angle`: `atan2` below needs only the ratios, not a unit length.
    const [a, b] = [Math.sin(angle * (1 - i / steps)), Math.sin((angle * i) / steps)]
    const [x, y, z] = [0, 1, 2].map(axis => a * start[axis]! + b * end[axis]!) as [number, number, number]
    points.push({ latitude: Math.atan2(z, Math.hypot(x, y)) / RADIAN, longitude: Math.atan2(y, x) / RADIAN })
  }
  return [...points, to]
}
