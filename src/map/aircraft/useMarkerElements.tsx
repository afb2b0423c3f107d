import { type ReactElement, useLayoutEffect, useMemo, useRef } from 'react'
import type { FlightMarker } from '@/api/markers/types'
import { useSelector } from '@/store/hooks'
import { QZMarker, type QZMarkerProps } from './QZMarker'

/** What all aircraft are given alike. */
export type CommonProps = Omit<
  QZMarkerProps,
  'data' | 'id' | 'lastFlightCardTS' | 'isMostTracked' | 'isEmergency' | 'isReplay'
>

type OwnProps = Pick<QZMarkerProps, 'lastFlightCardTS' | 'isMostTracked' | 'isEmergency'>
interface Kept {
  common: CommonProps
  own: OwnProps
  element: ReactElement
}

const isSame = (a: OwnProps, b: OwnProps) =>
  a.lastFlightCardTS === b.lastFlightCardTS &&
  a.isMostTracked === b.isMostTracked &&
  a.isEmergency === b.isEmergency

/**
 * An element for each aircraft. It stays the same while only reports change, so that React passes over it; the reports
 * themselves go straight to the aircraft in `drawn`. `common` has to stay the same record too.
 */
export function useMarkerElements(
  markers: FlightMarker[],
  common: CommonProps,
  drawn: Map<string, QZMarker>,
) {
  const mostTracked = useSelector(state => state.mapMarkers.liveMostTrackedFlights)
  const emergencies = useSelector(state => state.mapMarkers.liveEmergenciesFlights)
  const cardTime = useSelector(state => state.mapCards.data.svd)
  const kept = useRef(new Map<string, Kept>())

  useLayoutEffect(() => {
    for (const marker of markers) drawn.get(marker.id)?.receive(marker)
  }, [markers, drawn])

  return useMemo(() => {
    const isMostTracked = new Set(mostTracked)
    const isEmergency = new Set(emergencies)
    const next = new Map<string, Kept>()
    for (const marker of markers) {
      const id = Number(marker.id)
      const own = {
        lastFlightCardTS: id === common.selectedId ? cardTime : undefined,
        isMostTracked: isMostTracked.has(marker.id),
        isEmergency: isEmergency.has(marker.id),
      }
      const old = kept.current.get(marker.id)
      const isKept = old && old.common === common && isSame(old.own, own)
      const element = isKept ? (
        old.element
      ) : (
        <QZMarker key={marker.id} {...common} {...own} data={marker} id={id} />
      )
      next.set(marker.id, { common, own, element })
    }
    kept.current = next
    // Answers come in changing order, and to move a child among a thousand others costs React time.
    return [...next.keys()].sort().map(id => next.get(id)!.element)
  }, [markers, common, mostTracked, emergencies, cardTime])
}
