import type { GeoJSONSource, Map as GlMap, StyleSpecification } from 'maplibre-gl'
import { AIRFIELD_ZOOM } from './airfieldLayers'
import { changeLayer } from './changeLayer'
import { clipPictures } from './clippedPictures'
import { dotImage } from './dot'
import { farCountries } from './farCountries'
import { groundFile } from './files'
import { loadMapFonts } from './fonts'
import { landOutline } from './landOutline'
import { groundLayers } from './layers'
import type { Palette } from './palettes'
import { seaNames } from './seaNames'
import { DEPTH_ZOOM, depthTiles, pictureTiles, WORLD_ZOOM, worldTiles } from './worldTiles'

const withoutNames = (palette: Palette): Palette => ({
  ...palette,
  shows: { ...palette.shows, names: false, seaNames: false },
})

export const firstStyle = (palette: Palette): StyleSpecification => ({
  version: 8,
  transition: { duration: 0, delay: 0 },
  sources: {
    outline: landOutline(),
    world: { type: 'vector', tiles: worldTiles(), maxzoom: WORLD_ZOOM },
    depth: { type: 'vector', tiles: depthTiles(), maxzoom: DEPTH_ZOOM },
    relief: { type: 'raster', tiles: pictureTiles('relief'), maxzoom: 5, tileSize: 512 },
    satellite: { type: 'raster', tiles: pictureTiles('satellite'), maxzoom: 6, tileSize: 512 },
    airfields: { type: 'geojson', data: { type: 'FeatureCollection', features: [] } },
    seas: { type: 'geojson', data: seaNames },
    farCountries: { type: 'geojson', data: farCountries },
  },
  layers: groundLayers(withoutNames(palette)),
})

// What hides the rough land.
const finest = ['world', 'relief', 'satellite', 'seas', 'farCountries']

/** Keeps the ground in the wanted look. It changes in place: neither shapes nor tiles have to come again. */
export class Ground {
  private shown: Palette
  private isReady = false
  private isStopped = false

  /** `palette` is the one that the map's first style was made of. */
  constructor(
    private readonly map: GlMap,
    private palette: Palette,
  ) {
    this.shown = withoutNames(palette)
    clipPictures(map)
    map.on('zoomend', this.loadAirfields)
    const style = new Promise(resolve => map.once('style.load', resolve))
    Promise.all([style, loadMapFonts()]).then(() => {
      if (this.isStopped) return
      this.isReady = true
      map.addImage('dot', dotImage(), { sdf: true, pixelRatio: 2 })
      this.show(this.palette)
      this.loadAirfields()
    })
  }

  // Most visits never come as close as that.
  private readonly loadAirfields = () => {
    if (!this.isReady || this.map.getZoom() < AIRFIELD_ZOOM) return
    this.map.off('zoomend', this.loadAirfields)
    this.map.getSource<GeoJSONSource>('airfields')?.setData(groundFile('airfields.json'))
  }

  /** Whether at least rough land shows. */
  hasLand() {
    return !!this.map.getSource('outline') && this.map.isSourceLoaded('outline')
  }

  /** Whether everything in view has come, the names included. */
  isComplete() {
    return this.isReady && finest.every(source => this.map.isSourceLoaded(source))
  }

  /** To be called before the map goes away. */
  stop() {
    this.isStopped = true
  }

  setPalette(palette: Palette) {
    this.palette = palette
    if (this.isReady) this.show(palette)
  }

  private show(palette: Palette) {
    const before = groundLayers(this.shown)
    groundLayers(palette).forEach((layer, i) => {
      changeLayer(this.map, before[i]!, layer)
    })
    this.shown = palette
  }
}
