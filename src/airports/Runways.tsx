import { useEffect, useMemo } from 'react'
import type { RunwayRecord } from '@/contract/airports'
import { dispatch, getState } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { Runway } from './Runway'
import { clearRunways, fetchRunways } from './runwaysSlice'

const NEAR = 10 // the zoom from which all runways in view show; below, those of the airport whose card is open

function runwaysToShow(runways: RunwayRecord[]) {
  const { mapFilters, mapCards } = getState()
  return mapFilters.zoom >= NEAR
    ? runways
    : runways.filter(({ airport }) => airport === mapCards.airport?.[0])
}

/** Runways, their marks and extension lines. */
export function Runways() {
  const isWanted = useSelector(state => state.mapOptions.showRunwayExtensions)
  const region = useSelector(state => state.mapRegion.region)
  const zoom = useSelector(state => state.mapFilters.zoom)
  const { data, error } = useSelector(state => state.runways)

  useEffect(() => {
    const { mapCards, runways } = getState()
    const [, , , latitude = 0, longitude = 0] = mapCards.airport ?? []
    if (isWanted && zoom >= NEAR) dispatch(fetchRunways(region))
    else if (isWanted && mapCards.airport)
      dispatch(fetchRunways({ latitude, longitude, latitudeDelta: 0.05, longitudeDelta: 0.05 }))
    else if (runways.data.length) dispatch(clearRunways())
  }, [isWanted, region, zoom])

  // What the last answer brought stays as it is until the next one.
  const shown = useMemo(() => (error ? [] : runwaysToShow(data)), [data, error])
  if (!isWanted) return null
  return shown.map(runway => (
    <Runway key={`${runway.airport} ${runway.runway} ${runway.lat}`} runway={runway} zoom={zoom} />
  ))
}
