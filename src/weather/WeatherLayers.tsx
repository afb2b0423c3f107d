/*
 * Mounts a tile layer for each one switched on and the report layers all the time, and keeps the
 * tile service running while at least one tile layer is selected.
 */
import { useEffect } from 'react'
import { useSelector } from '@/store/hooks'
import { Restrictions, Strikes, Volcanoes } from './ReportLayers'
import { TileLayer } from './TileLayer'
import { serveTiles } from './tileService'
import { tileLayerIds, weatherLayerIds } from './weatherLayerCatalog'

/** Weather tiles and reports on the map. */
export function WeatherLayers() {
  const options = useSelector(state => state.mapOptions.weather)
  // Joined into a string, the choice compares by value: a new opacity changes the options but not
  // this, so the effects stay quiet.
  const selection = weatherLayerIds.filter(id => options[id].selected).join()

  useEffect(() => {
    serveTiles(tileLayerIds.some(id => selection.split(',').includes(id)))
  }, [selection])
  // Kept apart from the effect above so that the service is stopped on unmount, not between two
  // selections.
  useEffect(() => () => serveTiles(false), [])

  return (
    <>
      {tileLayerIds.map(id => options[id].selected && <TileLayer key={id} id={id} {...options[id]} />)}
      <Restrictions {...options.tfr} selection={selection} />
      <Volcanoes {...options.volcanic} selection={selection} />
      <Strikes {...options.lightning} selection={selection} />
    </>
  )
}
