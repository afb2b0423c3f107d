/*
 * Keeps the base map's layers in step with a changing set of shapes. A caller makes an entry with
 * `create`, hands it to `update` to have it drawn or changed, and to `delete` at the end; the
 * changes are gathered into one `show`, which turns the entries into layer groups and applies the
 * difference from `shown`. Circles and ordinary polygons are merged into one group per zIndex,
 * while tiles, GeoJSON and polygons over the whole world get groups of their own. `polygonAt`
 * answers from the entries, not from what is drawn.
 */
import type { Feature } from 'geojson'
import type { GeoJSONSource, GeoJSONSourceSpecification, Map as GlMap, RasterTileSource } from 'maplibre-gl'
import type { Place } from '@/platform/map/geo/mercator'
import { changeLayer } from '@/platform/map/ground/changeLayer'
import { FIRST_NAME_LAYER } from '@/platform/map/ground/nameLayers'
import { sameProps } from '@/platform/map/sameProps'
import type { CircleProps, GeoJsonProps, PolygonProps, UrlTileProps } from '@/platform/map/types'
import { serveOverlays } from './overlayTiles'
import { holdsPlace } from './rings'
import {
  areaLayers,
  circleFeatures,
  coverLayer,
  geoJsonLayers,
  isWorldCover,
  polygonFeatures,
  type ShapeLayers,
  tileLayer,
} from './shapeLayers'

export type Shape =
  | { kind: 'polygon'; props: PolygonProps }
  | { kind: 'circle'; props: CircleProps }
  | { kind: 'tiles'; props: UrlTileProps }
  | { kind: 'geojson'; props: GeoJsonProps }

interface ShapeEntry {
  shape: Shape
  id: string
  features?: Feature[] // of an area, which shares its layers with others
}

/** Areas, tiles and boundaries, drawn by the base map: they seldom change. */
export class Shapes {
  private count = 0
  private readonly entries = new Set<ShapeEntry>()
  private shown: ShapeLayers[] = [] // from the lowest
  private isReady = false
  private isWaiting = false

  constructor(private readonly map: GlMap) {
    serveOverlays()
    // The map takes no layers before its style is there; entries that come sooner wait in the set
    // for this first `show`.
    map.once('style.load', () => {
      this.isReady = true
      this.show()
    })
  }

  /** To be called before the map goes away. */
  stop() {
    // A `show` that is still queued then leaves the map alone.
    this.isReady = false
  }

  /**
   * The entry isn't drawn yet: it joins the set with its first `update`.
   */
  create(shape: Shape): ShapeEntry {
    return { shape, id: `${shape.kind} ${this.count++}`, features: featuresOf(shape) }
  }

  /** Takes over the properties of a shape, also of a new one. */
  update(entry: ShapeEntry, shape: Shape) {
    // `onPress` changes nothing that is drawn, so a new function alone costs no redraw;
    // `polygonAt` still finds it, as the shape is replaced before the return.
    const isSame = sameProps(entry.shape.props, shape.props, 'onPress')
    entry.shape = shape
    if (isSame && this.entries.has(entry)) return
    // Otherwise the old feature objects stay, by which `isSame` knows that nothing changed.
    if (!isSame) entry.features = featuresOf(shape)
    this.entries.add(entry)
    this.change()
  }

  delete(entry: ShapeEntry) {
    this.entries.delete(entry)
    this.change()
  }

  // All changes of one redraw of the page reach the map together.
  private change() {
    if (this.isWaiting) return
    this.isWaiting = true
    queueMicrotask(() => {
      this.isWaiting = false
      if (this.isReady) this.show()
    })
  }

  private show() {
    const { map } = this
    const before = new Map(this.shown.map(layers => [layers.id, layers]))
    const after = this.describe()
    const kept = new Set(after.map(({ id }) => id))
    for (const old of this.shown) if (!kept.has(old.id)) removeLayers(map, old)
    let above: string | undefined
    let height = Number.POSITIVE_INFINITY
    // From the top down, so that the layer above is already on the map when the next one is put
    // beneath it. With heights 2, 0 and -1, the first goes on top, the second under it, and the
    // third, where the sign changes, under the names.
    for (const next of after.toReversed()) {
      // What is meant to lie under everything else leaves the names of the ground readable.
      if (next.zIndex < 0 && height >= 0) above = FIRST_NAME_LAYER
      height = next.zIndex
      const old = before.get(next.id)
      if (old) changeLayers(map, old, next)
      else addLayers(map, next, above)
      // The first layer of a group is its lowest, so the next group goes beneath the whole of this
      // one.
      above = next.layers[0]!.id
    }
    this.shown = after
  }

  private describe() {
    const layers: ShapeLayers[] = []
    const areas = new Map<number, Feature[]>()
    for (const { shape, id, features } of this.entries) {
      const zIndex = shape.props.zIndex ?? 0
      // An empty list counts as an area, too; only `undefined` leads on to the other kinds, and a
      // polygon without features is one that covers the world.
      if (features) areas.set(zIndex, [...(areas.get(zIndex) ?? []), ...features])
      else if (shape.kind === 'polygon') layers.push(coverLayer(id, shape.props))
      else if (shape.kind === 'tiles') layers.push(tileLayer(id, shape.props))
      else if (shape.kind === 'geojson') layers.push(geoJsonLayers(id, shape.props))
    }
    // Areas come last and the sort is stable, so at the same zIndex they lie above tiles, GeoJSON
    // and covers.
    for (const [zIndex, features] of areas) layers.push(areaLayers(zIndex, features))
    return layers.sort((a, b) => a.zIndex - b.zIndex)
  }

  /** The topmost polygon with a press of its own at a place. */
  polygonAt(place: Place) {
    const polygons = this.list().flatMap(({ shape }) => (shape.kind === 'polygon' ? [shape.props] : []))
    return polygons.findLast(polygon => polygon.onPress && holdsPlace(polygon.coordinates, place))
  }

  /** From the lowest to the topmost. */
  list() {
    // At the same zIndex the entry that was added later is the higher one; an update doesn't move
    // it.
    return [...this.entries].sort((a, b) => (a.shape.props.zIndex ?? 0) - (b.shape.props.zIndex ?? 0))
  }
}

function featuresOf(shape: Shape) {
  if (shape.kind === 'circle') return circleFeatures(shape.props)
  if (shape.kind === 'polygon' && !isWorldCover(shape.props)) return polygonFeatures(shape.props)
}

function addLayers(map: GlMap, { id, source, layers }: ShapeLayers, above?: string) {
  if (source) map.addSource(id, source)
  for (const layer of layers) map.addLayer(layer, above)
}

function removeLayers(map: GlMap, { id, source, layers }: ShapeLayers) {
  // Layers go first: the map keeps a source that a layer still uses.
  for (const layer of layers) map.removeLayer(layer.id)
  if (source) map.removeSource(id)
}

function changeLayers(map: GlMap, before: ShapeLayers, after: ShapeLayers) {
  // Groups of the same id have the same layers in the same order, so they can be paired by index.
  after.layers.forEach((layer, i) => {
    changeLayer(map, before.layers[i]!, layer)
  })
  const [old, source] = [before.source, after.source]
  if (old?.type === 'geojson' && source?.type === 'geojson' && !isSame(old.data, source.data))
    map.getSource<GeoJSONSource>(after.id)!.setData(source.data)
  // The old tiles stay in view until the new ones are there.
  if (old?.type === 'raster' && source?.type === 'raster' && String(old.tiles) !== String(source.tiles))
    map.getSource<RasterTileSource>(after.id)!.setTiles(source.tiles!)
}

function isSame(before: GeoJSONSourceSpecification['data'], after: GeoJSONSourceSpecification['data']) {
  if (before === after) return true
  if (typeof before === 'string' || typeof after === 'string') return false
  if (before.type !== 'FeatureCollection' || after.type !== 'FeatureCollection') return false
  // `areaLayers` makes a new collection each time, so its features are compared one by one, by
  // identity. If one polygon at zIndex 2 changes, the source of zIndex 0 isn't loaded again.
  return (
    before.features.length === after.features.length &&
    before.features.every((one, i) => one === after.features[i])
  )
}
