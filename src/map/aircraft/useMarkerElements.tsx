import { memo, type ReactElement, useLayoutEffect, useMemo, useState } from 'react'
import type { MapFilter } from '@/api/constants/mapFilter'
import type { FlightMarker } from '@/api/markers/types'
import { type AircraftMarkerProps, QZMarker } from '@/map/QZMarker'
import { useSelector } from '@/store/hooks'
import { isFilteredOut } from './marker/aircraftLook'
import { useInTurn } from './useInTurn'

type OwnProps = Pick<
  AircraftMarkerProps,
  'selectedId' | 'lastFlightCardTS' | 'isFilteredOut' | 'isMostTracked' | 'isEmergency' | 'count' | 'playback'
>

/** What all aircraft are given alike. After a change of it they are drawn anew, some after the others. */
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
  a.isEmergency === b.isEmergency &&
  a.count === b.count &&
  a.playback === b.playback

const GROUPS = 32

/** React passes over a group with the same elements in one step, where a thousand aircraft would cost it a thousand. */
const Unchanged = memo(({ elements }: { elements: ReactElement[] }) => elements)

/** The elements of some of the aircraft. They stay the same from one answer to the next while nothing changes them. */
class ElementGroup {
  private kept = new Map<string, Kept>()
  private elements: ReactElement[] = []

  update({ markers, common, ownProps, selectedId, cardTime }: GroupProps) {
    const next = new Map<string, Kept>()
    let hasNew = false
    for (const data of markers) {
      const own = ownProps(data, data.id === selectedId, cardTime)
      let one = this.kept.get(data.id)
      if (one?.common !== common || !isSame(one.own, own)) {
        const element = <QZMarker key={data.id} {...common} {...own} data={data} id={Number(data.id)} />
        one = { common, own, element }
        hasNew = true
      }
      next.set(data.id, one)
    }
    if (hasNew || next.size !== this.kept.size) {
      // Answers come in changing order, and to move a child among others costs React time.
      this.elements = [...next.keys()].sort().map(id => next.get(id)!.element)
    }
    this.kept = next
    return this.elements
  }
}

interface GroupProps {
  markers: FlightMarker[]
  common: CommonProps
  ownProps(marker: FlightMarker, isSelected: boolean, cardTime?: number): OwnProps
  selectedId?: string // only for the group that holds it: the others have nothing to do
  cardTime?: number
}

const Group = memo((props: GroupProps) => {
  const [group] = useState(() => new ElementGroup())
  return <Unchanged elements={group.update(props)} />
})

/**
 * Elements for the aircraft. They change only with what React has to draw anew; the reports themselves go straight to
 * the aircraft in `drawn`. `common` has to stay the same record too.
 */
export function useMarkerElements(
  markers: FlightMarker[],
  common: CommonProps,
  { count, playback }: Pick<OwnProps, 'count' | 'playback'>,
  { altitude, speed, flightid }: Partial<Pick<MapFilter, 'altitude' | 'speed' | 'flightid'>>,
  drawn: Map<string, QZMarker>,
) {
  const selectedId = String(flightid)
  const mostTracked = useSelector(state => state.mapMarkers.liveMostTrackedFlights)
  const emergencies = useSelector(state => state.mapMarkers.liveEmergenciesFlights)
  const cardTime = useSelector(state => state.mapCards.data.svd)

  useLayoutEffect(() => {
    for (const marker of markers) drawn.get(marker.id)?.receive(marker)
  }, [markers, drawn])

  const groups = useMemo(() => {
    const groups = Array.from({ length: GROUPS }, (): FlightMarker[] => [])
    for (const marker of markers) groups[Number(marker.id) % GROUPS]!.push(marker)
    return groups
  }, [markers])

  const ownProps = useMemo(() => {
    const isMostTracked = new Set(mostTracked)
    const isEmergency = new Set(emergencies)
    return ({ id, info }: FlightMarker, isSelected: boolean, cardTime?: number): OwnProps => ({
      selectedId: isSelected ? Number(id) : undefined,
      lastFlightCardTS: isSelected ? cardTime : undefined,
      isFilteredOut: isFilteredOut({ altitude, speed }, info),
      isMostTracked: isMostTracked.has(id),
      isEmergency: isEmergency.has(id),
      count,
      playback,
    })
  }, [altitude, speed, mostTracked, emergencies, count, playback])

  const commons = useInTurn(common, GROUPS, markers.length)
  return groups.map((group, index) => {
    const selection = Number(selectedId) % GROUPS === index ? { selectedId, cardTime } : undefined
    // biome-ignore lint/suspicious/noArrayIndexKey: the groups never change places
    return <Group key={index} markers={group} common={commons[index]!} ownProps={ownProps} {...selection} />
  })
}
