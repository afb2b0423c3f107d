import { memo, type ReactElement, useLayoutEffect, useMemo, useState } from 'react'
import type { MapFilter } from '@/api/constants/mapFilter'
import type { FlightMarker } from '@/api/markers/types'
import { type AircraftMarkerProps, QZMarker } from '@/map/QZMarker'
import { useSelector } from '@/store/hooks'
import { isFilteredOut } from './marker/aircraftLook'

type OwnProps = Pick<
  AircraftMarkerProps,
  'selectedId' | 'lastFlightCardTS' | 'isFilteredOut' | 'isMostTracked' | 'isEmergency'
>

/** What all aircraft are given alike: a change of it draws them all anew. */
type CommonProps = Omit<AircraftMarkerProps, keyof OwnProps | 'data' | 'id' | 'isReplay'>
interface Kept {
  common: CommonProps
  own: OwnProps
  element: ReactElement
}

const isSame = (a: OwnProps, b: OwnProps) =>
  a.selectedId === b.selectedId &&
  a.lastFlightCardTS === b.lastFlightCardTS &&
  a.isFilteredOut === b.isFilteredOut &&
  a.isMostTracked === b.isMostTracked &&
  a.isEmergency === b.isEmergency

const GROUPS = 32

/** React passes over a group with the same elements in one step, where a thousand aircraft would cost it a thousand. */
const Group = memo(({ elements }: { elements: ReactElement[] }) => elements)

/** The elements of some of the aircraft. They stay the same from one answer to the next while nothing changes them. */
class ElementGroup {
  private kept = new Map<string, Kept>()
  private next = new Map<string, Kept>()
  private hasNew = false
  private elements: ReactElement[] = []

  add(data: FlightMarker, id: number, common: CommonProps, own: OwnProps) {
    let one = this.kept.get(data.id)
    if (one?.common !== common || !isSame(one.own, own)) {
      one = {
        common,
        own,
        element: <QZMarker key={data.id} {...common} {...own} data={data} id={id} />,
      }
      this.hasNew = true
    }
    this.next.set(data.id, one)
  }

  /** To be called when all aircraft of an answer were added. */
  finish() {
    if (this.hasNew || this.next.size !== this.kept.size) {
      // Answers come in changing order, and to move a child among others costs React time.
      this.elements = [...this.next.keys()].sort().map(id => this.next.get(id)!.element)
    }
    this.kept = this.next
    this.next = new Map()
    this.hasNew = false
    return this.elements
  }
}

/**
 * Elements for the aircraft. They change only with what React has to draw anew; the reports themselves go straight to
 * the aircraft in `drawn`. `common` has to stay the same record too.
 */
export function useMarkerElements(
  markers: FlightMarker[],
  common: CommonProps,
  { altitude, speed, flightid }: Partial<Pick<MapFilter, 'altitude' | 'speed' | 'flightid'>>,
  drawn: Map<string, QZMarker>,
) {
  const selectedId = Number(flightid)
  const mostTracked = useSelector(state => state.mapMarkers.liveMostTrackedFlights)
  const emergencies = useSelector(state => state.mapMarkers.liveEmergenciesFlights)
  const cardTime = useSelector(state => state.mapCards.data.svd)
  const [groups] = useState(() => Array.from({ length: GROUPS }, () => new ElementGroup()))

  useLayoutEffect(() => {
    for (const marker of markers) drawn.get(marker.id)?.receive(marker)
  }, [markers, drawn])

  return useMemo(() => {
    const isMostTracked = new Set(mostTracked)
    const isEmergency = new Set(emergencies)
    for (const marker of markers) {
      const id = Number(marker.id)
      const isSelected = id === selectedId
      groups[id % GROUPS]!.add(marker, id, common, {
        selectedId: isSelected ? id : undefined,
        lastFlightCardTS: isSelected ? cardTime : undefined,
        isFilteredOut: isFilteredOut({ altitude, speed }, marker.info),
        isMostTracked: isMostTracked.has(marker.id),
        isEmergency: isEmergency.has(marker.id),
      })
    }
    // biome-ignore lint/suspicious/noArrayIndexKey: the groups never change places
    return groups.map((group, index) => <Group key={index} elements={group.finish()} />)
  }, [markers, common, selectedId, altitude, speed, mostTracked, emergencies, cardTime, groups])
}
