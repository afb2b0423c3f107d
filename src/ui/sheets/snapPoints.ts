import { useDerivedValue, useSharedValue } from 'react-native-reanimated'

/**
 * The visible height in points, or a share of the container such as "50%". A negative number stands for
 * the container's height less so many points.
 */
export type SnapPoint = number | string

/** What the sheet's component can use of a list. */
export function resolveSnapPoints(points: SnapPoint[], containerHeight: number): SnapPoint[] {
  'worklet'
  return points
    .map(point => (typeof point === 'number' && point < 0 ? Math.max(0, containerHeight + point) : point))
    .filter(Boolean)
}

/**
 * Gives the sheet's component its points, which follow the height of its container by themselves. New ones with a
 * later draw would stop a sheet that is on its way in.
 */
export function useSnapPoints(points: SnapPoint[]) {
  const containerLayoutState = useSharedValue({
    height: -999, // the component's sign for one that is not measured yet
    offset: { top: 0, right: 0, bottom: 0, left: 0 },
  })
  const snapPoints = useDerivedValue(() => {
    const { height } = containerLayoutState.get()
    return height > 0 ? resolveSnapPoints(points, height) : points
  }, [String(points)])
  return { containerLayoutState, snapPoints }
}
