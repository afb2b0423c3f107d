// Cuts the letters of the map's names out of Noto Sans into public/basemap/fonts: a few kilobytes in place of
// whole fonts, which every visitor would load at the start. Run it when the names of the map data have changed.
import { openSync, readFileSync, readSync, writeFileSync } from 'node:fs'
import { PMTiles } from 'pmtiles'
import { borrowPackages } from '../lib/borrowPackages.mjs'

const { read, require } = borrowPackages(
  'subset-font@2.9.0',
  '@expo-google-fonts/noto-sans@0.4.2',
  '@mapbox/vector-tile@2.0.4',
  'pbf@4.0.1',
)
const subsetFont = require('subset-font')
const { VectorTile } = require('@mapbox/vector-tile')
const { default: Pbf } = require('pbf')

const basemap = new URL('../../public/basemap/', import.meta.url)
const PLAIN = String.fromCharCode(...Array.from({ length: 95 }, (_, i) => 32 + i))

const file = openSync(new URL('world.pmtiles', basemap))
const world = new PMTiles({
  getKey: () => 'world',
  async getBytes(offset, length) {
    const data = new Uint8Array(length)
    readSync(file, data, 0, length, offset)
    return { data: data.buffer }
  },
})

/** All names of a layer in the map's tiles. */
async function* namesOf(layer) {
  const { maxZoom } = await world.getHeader()
  const side = 2 ** maxZoom
  for (let x = 0; x < side; x++)
    for (let y = 0; y < side; y++) {
      const tile = await world.getZxy(maxZoom, x, y)
      const features = tile && new VectorTile(new Pbf(new Uint8Array(tile.data))).layers[layer]
      for (let i = 0; i < (features?.length ?? 0); i++) yield features.feature(i).properties
    }
}

const letters = { regular: PLAIN, italic: PLAIN, medium: PLAIN, semiBold: PLAIN.toUpperCase() }
for await (const { name, k } of namesOf('place')) {
  letters.regular += name
  if (k === 1) letters.medium += name
}
const airfields = JSON.parse(readFileSync(new URL('airfields.json', basemap)))
for (const { properties } of airfields.features) letters.regular += properties.name ?? ''
for await (const { name } of namesOf('country')) letters.semiBold += name.toUpperCase()

const styles = {
  regular: '400Regular',
  italic: '400Regular_Italic',
  medium: '500Medium',
  semiBold: '600SemiBold',
}
for (const [name, style] of Object.entries(styles)) {
  const font = read(`@expo-google-fonts/noto-sans/${style}/NotoSans_${style}.ttf`)
  // The map draws letter by letter: neither ligatures nor kerning count.
  const cut = await subsetFont(font, [...new Set(letters[name])].join(''), {
    targetFormat: 'woff2',
    noHinting: true,
    noLayoutClosure: true,
    dropTables: ['GDEF', 'GPOS', 'GSUB'],
  })
  writeFileSync(new URL(`fonts/${name}.woff2`, basemap), cut)
}
