/*
 * Gives the labels below it one shared placer and a set of update functions. Options, selection,
 * map size and markers are written to the placer during render, so the children already find the
 * new values when they render. When the region changes, each registered update is called after the
 * render.
 */
import { createContext, type ReactNode, type RefObject, useEffect, useMemo, useState } from 'react'
import type { FlightMarker } from '@/api/markers/types'
import type { Size } from '@/platform/capabilities'
import type { MapHandle } from '@/platform/map/types'
import { useSelector } from '@/store/hooks'
import { LabelPlacer } from './labelPlacement'

interface LabelManager {
  map: RefObject<MapHandle | null>
  placer: LabelPlacer
  updates: Set<() => void> // one for each label: choose the corner anew
}

/** Without a manager labels have no place and draw nothing. */
export const LiveFlightLabelManagerContext = createContext<LabelManager | null>(null)

interface Props {
  map: RefObject<MapHandle | null>
  mapSize?: Size
  markers?: FlightMarker[]
  children?: ReactNode
}
/**
 * One constant array: a new default on each render would make the memo below call setMarkers every
 * time.
 */
const noMarkers: FlightMarker[] = []

export function LiveFlightLabelManager({ map, mapSize, markers = noMarkers, children }: Props) {
  const [placer] = useState(() => new LabelPlacer())
  // Stays the same object while map and placer do, so registered updates are kept and readers of
  // the context don't render needlessly.
  const manager = useMemo(() => ({ map, placer, updates: new Set<() => void>() }), [map, placer])
  const region = useSelector(state => state.mapRegion.region)
  placer.options = useSelector(state => state.mapOptions)
  placer.selectedId = useSelector(state => state.mapFilters.filters.flightid)
  placer.mapSize = mapSize

  useMemo(() => placer.setMarkers(markers), [placer, markers])

  // biome-ignore lint/correctness/useExhaustiveDependencies: every move of the map moves all labels.
  useEffect(() => {
    for (const update of manager.updates) update()
  }, [manager, region])

  return <LiveFlightLabelManagerContext value={manager}>{children}</LiveFlightLabelManagerContext>
}
