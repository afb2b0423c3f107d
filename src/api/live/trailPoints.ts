import type { TrailPoint, TrailPoints } from '@/api/markers/types'
import type { Trail } from './flights_pb'

/** The points of a track by their time in seconds, which also puts them in order. */
export function trailPoints(trails: Trail[], fpla?: string): TrailPoints {
  const pos: Record<string, TrailPoint> = {}
  for (const { t, la, lo, alt, gs, so } of trails) pos[String(t)] = [la, lo, alt || '', gs || '', so]
  return { pos, fpla }
}
