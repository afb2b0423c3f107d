import { useMemo } from 'react'

/**
 * The visible height in points, or a share of the container such as "50%". A negative number stands for
 * the container's height less so many points.
 */
export type SnapPoint = number | string

/** What the sheet can use of a list. Before the container is measured its negative points are left out. */
export function resolveSnapPoints(points: SnapPoint[], containerHeight = 0): SnapPoint[] {
  return points
    .map(point => (typeof point === 'number' && point < 0 ? Math.max(0, containerHeight + point) : point))
    .filter(Boolean)
}

/** Gives the very same list while its points are the same: a new one makes the sheet measure itself anew. */
export function useSnapPoints(points: SnapPoint[], containerHeight?: number): SnapPoint[] {
  const key = JSON.stringify(resolveSnapPoints(points, containerHeight))
  return useMemo(() => JSON.parse(key), [key])
}
