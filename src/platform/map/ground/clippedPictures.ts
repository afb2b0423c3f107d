import type { Map as GlMap } from 'maplibre-gl'
import { placeOf } from '@/platform/map/geo/mercator'

type Tile = ReturnType<GlMap['coveringTiles']>[number]

/** Tiles of the world that can be drawn, each place once; nothing when all in view are there. */
function knownSquares({ style }: GlMap): Tile[] | undefined {
  const world = style.tileManagers.world!
  if (world.getIds().every(id => world.getTileByID(id)?.hasData())) return
  // Next to a missing tile a coarser one may stand in for it, and hold finer ones.
  const drawn = world.getVisibleCoordinates()
  return drawn.filter(tile => !drawn.some(other => tile.isChildOf(other)))
}

/** Keeps what is drawn next within a tile. */
function clip({ painter, transform }: GlMap, { canonical, wrap }: Tile) {
  const { width, height, worldSize, center } = transform
  const middle = placeOf({ latitude: center.lat, longitude: center.lng })
  const tiles = 2 ** canonical.z
  const pixel = (points: number) => Math.round(points * painter.pixelRatio)
  const across = (x: number) => pixel((x / tiles + wrap - middle.x) * worldSize + width / 2)
  const up = (y: number) => pixel((middle.y - y / tiles) * worldSize + height / 2)
  const [left, bottom] = [across(canonical.x), up(canonical.y + 1)]
  painter.context.gl.scissor(left, bottom, across(canonical.x + 1) - left, up(canonical.y) - bottom)
}

/**
 * In pictures of the land the sea looks like land, until the ocean lies on it. Where the map still waits for its ocean,
 * it draws no picture either.
 */
export function clipPictures(map: GlMap) {
  function takeOver() {
    const { drawFunctions } = map.painter
    const raster: typeof drawFunctions.raster = (painter, pictures, layer, tiles, options) => {
      const draw = () => drawFunctions.raster(painter, pictures, layer, tiles, options)
      const squares = ['relief', 'satellite'].includes(layer.source) ? knownSquares(map) : undefined
      if (!squares) return draw()
      if (map.getBearing()) return // the squares of a turned map are none on the screen
      const { gl } = painter.context
      painter.clearStencil()
      gl.enable(gl.SCISSOR_TEST)
      for (const square of squares) {
        clip(map, square)
        draw()
      }
      gl.disable(gl.SCISSOR_TEST)
    }
    map.painter.drawFunctions = { ...drawFunctions, raster }
  }
  takeOver()
  map.on('webglcontextrestored', takeOver) // the map gets another painter then
}
