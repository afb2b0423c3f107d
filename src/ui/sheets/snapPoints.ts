/** Points of height, or a share of the container such as "50%". Negative points count from the container's top. */
export type SnapPoint = number | string

export function resolveSnapPoints(points: readonly SnapPoint[], containerHeight = 0): SnapPoint[] {
  return points
    .map(point => (typeof point === 'number' && point < 0 ? Math.max(0, containerHeight + point) : point))
    .filter(Boolean)
}
