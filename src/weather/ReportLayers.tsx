/*
 * Puts restrictions, volcanoes and strikes on the map. Each component gets its list from
 * useReports and turns positions into map coordinates with placeOf, leaving out what has no place.
 * A press on a restriction or strike sends its title and the report itself to the store, from
 * where the weather modal shows it; a volcano carries its title and description on the marker
 * instead.
 */
import { useEffect, useEffectEvent } from 'react'
import type { Position } from '@/contract/values'
import { convert } from '@/geo/geometry'
import { useLoading } from '@/loading/useLoading'
import { setWeatherModal, type WeatherOption } from '@/map/mapOptionsSlice'
import type { Restriction, Strike } from '@/map/weatherReports'
import { Marker, Polygon } from '@/platform/map/MapView'
import { dispatch } from '@/store/access'
import { strikeIcons, volcanoIcon } from '@/ui/pictures/weatherIcons'
import { getLightningIcons, getTfrIcons, getVolcanicIcons } from './reports'
import { restrictionTitle, strikeTitle } from './reportTitles'

interface ReportLayerProps extends WeatherOption {
  selection: string // of all layers; whenever it changes, a list without any report is asked for again
}

/** The reports of a layer, loaded once when it is first switched on; none while it is off. */
function useReports<Report>(load: () => Promise<Report[]>, { selected, selection }: ReportLayerProps) {
  const { answer: reports, retry } = useLoading(load, selected)
  // The effect event reads the latest answer and retry without making them dependencies. If the
  // effect depended on the answer, each new empty list would ask again at once, and so on without
  // end.
  const lookAgain = useEffectEvent(() => {
    // Before the first answer there is no list and the comparison fails, so a load under way is
    // not repeated here. A list with reports is kept as it is.
    if (reports?.length === 0) retry()
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: see `selection`.
  useEffect(() => lookAgain(), [selection])
  return reports ?? []
}

/**
 * Positions come with longitude first, while convert takes latitude first: [2, 6] becomes latitude
 * 6, longitude 2. The result can be false, so callers check it before drawing.
 */
const placeOf = (position?: Position) => !!position && convert(position[1], position[0])
const clear = '#FFFFFF01' // the areas are seen in the tiles; here they only take presses

/** Areas closed to flights. */
export function Restrictions(props: ReportLayerProps) {
  // Points without a place are dropped one by one, and the area is drawn from those that remain.
  const restrictions = useReports(getTfrIcons, props)
  return restrictions.map(restriction => (
    <Polygon
      key={restriction.id}
      identifier={`tfr${restriction.id}`}
      coordinates={restriction.coordinates.flatMap(position => placeOf(position) || [])}
      strokeColor={clear}
      fillColor={clear}
      zIndex={3}
      onPress={() => showReport(restrictionTitle(restriction), restriction)}
    />
  ))
}

/**
 * Names serve as keys here, which works because getVolcanicIcons gives each name once. An opacity
 * that is missing, zero or no number falls back to 0.5.
 */
export function Volcanoes(props: ReportLayerProps) {
  const volcanoes = useReports(getVolcanicIcons, props)
  return volcanoes.map(({ name, coordinates, summit_elevation: { value, units } }) => {
    const place = placeOf(coordinates)
    return (
      place && (
        <Marker
          key={name}
          identifier={`volcano-${name}`}
          coordinate={place}
          image={volcanoIcon}
          title={name}
          description={`Elevation: ${value}${units}`}
          flat
          opacity={Number(props.opacity) || 0.5}
        />
      )
    )
  })
}

export function Strikes(props: ReportLayerProps) {
  const strikes = useReports(getLightningIcons, props)
  // The index counts the whole list, so a strike without a place leaves a gap in the identifiers
  // instead of shifting the later ones. An intensity of exactly 0 gets the negative icon, in line
  // with strikeTitle.
  return strikes.map((strike, index) => {
    const place = placeOf(strike.coordinates)
    return (
      place && (
        <Marker
          key={index.toString()}
          identifier={`lightning-${index}`}
          coordinate={place}
          image={strike.intensity > 0 ? strikeIcons.positive : strikeIcons.negative}
          opacity={Number(props.opacity) || 0.5}
          onPress={() => showReport(strikeTitle(strike), strike)}
        />
      )
    )
  })
}

const showReport = (title: string, body: Restriction | Strike) =>
  dispatch(setWeatherModal({ open: true, title, body }))
