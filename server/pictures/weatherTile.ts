/*
 * Draws one tile of a weather map as a PNG. The product code decides the way: wind and closed
 * areas are written as SVG, other known codes pick a layer, and an unknown code gives an empty
 * picture. A layer's field becomes one number per pixel, and these numbers are either hatched
 * above a threshold or roughened in place and then coloured. The noise is read at geographic
 * positions, not at pixels, so that neighbouring tiles fit together.
 */
import { clamp } from '../world/clamp'
import type { Ms, Place } from '../world/types'
import type { Conditions, Weather } from '../world/weather'
import { cloudHeight } from './clouds'
import { encodePng } from './png'
import { renderSvg } from './svg'
import { placeAt, pointOf, readField, type Tile, tileSize } from './tileGrid'
import { windBarb } from './windBarb'

type Color = [red: number, green: number, blue: number, cover: number]

interface WeatherMap {
  weather: Weather
  /** Product code: "C09-0x0316-0". */
  code: string
  at: Ms
  /** Thousands of feet for wind, flight level for turbulence and icing. */
  altitude: number
  /** Areas that are closed to flights. */
  closed: Place[][]
}

/** Colours from a value on; between two of them they blend. */
type Scale = [from: number, color: Color][]

interface Layer {
  field: (conditions: Conditions, place: Place) => number
  scale?: Scale
  /** Areas where the field is above this value are hatched and marked with letters. */
  hatched?: Hatching
}

interface Hatching {
  above: number
  color: string
  letters: string
}

/**
 * The stops of a scale must rise, as colorValues searches for the first one above a value.
 */
const greys: Scale = [
  [0.08, [236, 240, 245, 0]],
  [0.5, [232, 236, 242, 130]],
  [1, [250, 251, 253, 225]],
]
const rainColors: Scale = [
  [0.02, [120, 190, 255, 0]],
  [0.12, [96, 170, 250, 120]],
  [0.35, [38, 96, 222, 170]],
  [0.6, [244, 196, 48, 190]],
  [1, [214, 40, 40, 215]],
]
const heavyRainColors: Scale = [
  [0.42, [255, 170, 60, 0]],
  [0.5, [255, 150, 50, 160]],
  [0.75, [226, 46, 60, 195]],
  [1, [150, 30, 150, 215]],
]
const radarColors: Scale = [
  [0.03, [70, 200, 90, 0]],
  [0.1, [66, 196, 88, 170]],
  [0.35, [16, 130, 52, 195]],
  [0.5, [250, 214, 60, 205]],
  [0.7, [232, 70, 46, 215]],
  [1, [160, 50, 190, 230]],
]

/**
 * Fades the radar out towards the borders of a box, 17 to 61 degrees north and 136 to 54 west. The
 * nearest border counts: 19 north, 100 west is 2 degrees inside, which gives 2 / 4 = 0.5.
 */
const northAmerica = ({ lat, lon }: Place) => clamp(Math.min(lat - 17, 61 - lat, lon + 136, -54 - lon) / 4)

/**
 * The first match answers, so an airmets code that also contains "turbulence" or "icing" stays
 * with airmets; those two patterns match anywhere in a code.
 */
const layers: [code: RegExp, layer: Layer][] = [
  [/^C09-0x0316/, { field: ({ cloud }) => cloud, scale: greys }],
  [/^gfs-preciprate/, { field: ({ rain }) => rain, scale: rainColors }],
  [/^C09-0x0374/, { field: ({ rain }) => rain, scale: heavyRainColors }],
  [/^north-american-radar/, { field: ({ rain }, place) => rain * northAmerica(place), scale: radarColors }],
  [/^sigwx/, { field: ({ rain }) => rain, hatched: { above: 0.3, color: '#c2352b', letters: 'CB' } }],
  [
    /^airmets/,
    { field: ({ turbulence }) => turbulence, hatched: { above: 0.55, color: '#d97706', letters: 'S' } },
  ],
  [
    /turbulence/,
    { field: ({ turbulence }) => turbulence, hatched: { above: 0.3, color: '#b4530a', letters: 'T' } },
  ],
  [/icing/, { field: ({ icing }) => icing, hatched: { above: 0.2, color: '#1d6fd1', letters: 'I' } }],
]

export async function weatherTile(tile: Tile, map: WeatherMap): Promise<Uint8Array> {
  if (map.code.startsWith('gfs-halfdeg-windvector')) return draw(windBarbs(tile, map))
  if (map.code === 'tfr') return draw(closedAreas(tile, map))
  const layer = layers.find(([code]) => code.test(map.code))?.[1]
  if (!layer) return draw('')
  // The air higher up looks like the ground some hours earlier.
  const time = map.at - map.altitude * 60_000
  // Each unit of altitude takes a minute off, so 300 shows the air of five hours before. The field
  // also gets the place before bending, which keeps the borders of the radar's box straight.
  const values = readField(tile, place => layer.field(map.weather.at(bend(place), time), place))
  if (layer.hatched) return hatchedArea(values, layer.hatched)
  addDetail(tile, values, time)
  return encodePng(tileSize, tileSize, colorValues(values, layer.scale!))
}

/** Moves places by a degree or two, since the fields run along their grid. */
function bend({ lat, lon }: Place): Place {
  const x = lon * repeats
  const y = lat * repeats
  return {
    lat: lat + (cloudHeight(x / 2, y / 2 + 300) - 0.5) * 12,
    lon: lon + (cloudHeight(x / 2 + 200, y / 2) - 0.5) * 16,
  }
}

const draw = async (content: string) =>
  (
    await renderSvg(
      `<svg xmlns="http://www.w3.org/2000/svg" width="${tileSize}" height="${tileSize}">${content}</svg>`,
    )
  ).asPng()

const drift = 1 / 3 / 3_600_000
/**
 * Noise units per degree. A full turn is 2048 units, and the factors put on longitude (0.5, 0.75,
 * 1.5 and 8) keep it a multiple of 512, so noise that repeats after 512 shows no seam at the date
 * line.
 */
const repeats = (512 * 4) / 360

/** Shreds the smooth fields into clouds that move along. */
function addDetail(tile: Tile, values: Float32Array, at: Ms) {
  // Taking the drift off the longitude moves the pattern east, by a third of a degree in an hour.
  const west = placeAt(tile, 0, 0).lon - at * drift
  const width = 360 / 2 ** tile.z / tileSize
  for (let y = 0; y < tileSize; y++) {
    const north = placeAt(tile, 0, y).lat * repeats
    for (let x = 0; x < tileSize; x++) {
      const index = y * tileSize + x
      const value = values[index]!
      if (value === 0) continue
      const east = (west + x * width) * repeats
      const coarse = cloudHeight(east * 1.5 + north * 0.7, north * 1.5 - east * 0.75) - 0.5
      const fine = tile.z > 3 ? cloudHeight(east * 8 + 99, north * 8) - 0.5 : 0
      // Weak values get less detail: 0.2 with a coarse part of 0.1 and no fine one becomes 0.2 +
      // 0.22 * 0.6 = 0.332. A result may fall below 0 or exceed 1; colorValues copes with both.
      values[index] = value + (coarse * 2.2 + fine * 0.9) * Math.min(1, value * 3)
    }
  }
}

function colorValues(values: Float32Array, scale: Scale) {
  const pixels = new Uint8Array(values.length * 4)
  for (const [index, value] of values.entries()) {
    if (value <= scale[0]![0]) continue
    // The value is above the first stop here, so this is never 0 and the stop before it exists.
    // From the last stop on it is -1, and the last colour serves as both ends.
    const next = scale.findIndex(([from]) => from > value)
    const [to, after] = next < 0 ? scale.at(-1)! : scale[next]!
    const [from, before] = next < 0 ? scale.at(-1)! : scale[next - 1]!
    const share = to === from ? 0 : (value - from) / (to - from)
    // In greys, 0.75 lies halfway between 0.5 and 1, so its cover is 130 + 95 * 0.5 = 177.5,
    // stored as 177.
    for (let i = 0; i < 4; i++) pixels[index * 4 + i] = before[i]! + (after[i]! - before[i]!) * share
  }
  return pixels
}

/** Distance of the hatching's lines; divides the size of a tile, so that they go on in the next one. */
const hatching = 16

/** Outlined and hatched where the field is above a value, with letters in regular places. */
async function hatchedArea(values: Float32Array, { above, color, letters }: Hatching) {
  const pixels = new Uint8Array(values.length * 4)
  const [red, green, blue] = [1, 3, 5].map(start => Number.parseInt(color.slice(start, start + 2), 16))
  for (let y = 0; y < tileSize; y++) {
    for (let x = 0; x < tileSize; x++) {
      const index = y * tileSize + x
      const height = values[index]! - above
      if (height <= 0) continue
      const right =
        x + 1 < tileSize ? values[index + 1]! - values[index]! : values[index]! - values[index - 1]!
      const down =
        y + 1 < tileSize
          ? values[index + tileSize]! - values[index]!
          : values[index]! - values[index - tileSize]!
      // Height divided by slope is roughly the distance to the outline in pixels, so the edge
      // stays about 2.5 pixels wide on steep and gentle fields alike. With a slope of 0.01 per
      // pixel it covers heights below 0.025.
      const isEdge = height < Math.hypot(right, down) * 2.5
      const isLine = (x + y) % hatching < 2
      pixels.set([red!, green!, blue!, isEdge ? 235 : isLine ? 130 : 45], index * 4)
    }
  }
  const sign = await renderSvg(
    `<svg xmlns="http://www.w3.org/2000/svg" width="36" height="24"><rect x="1" y="1" width="34" height="22" rx="11" fill="#fff" stroke="${color}" stroke-width="2"/>
    <text x="18" y="17" text-anchor="middle" font-family="Montserrat" font-weight="800" font-size="14" fill="${color}">${letters}</text></svg>`,
  )
  // A sign reaches 18 pixels sideways and 12 up and down from these points, which keeps it within
  // the tile; stamp does not clip.
  const places = [
    [64, 64],
    [192, 64],
    [128, 128],
    [64, 192],
    [192, 192],
  ] as const
  for (const [x, y] of places) if (values[y * tileSize + x]! > above + 0.06) stamp(pixels, sign, x, y)
  return encodePng(tileSize, tileSize, pixels)
}

/** Lays a small picture over the tile, its middle at a point. */
function stamp(
  pixels: Uint8Array,
  sign: { width: number; height: number; pixels: Buffer },
  x: number,
  y: number,
) {
  // The sign's sides must be even: half a pixel times 4 would shift the bytes by two channels.
  const left = x - sign.width / 2
  const top = y - sign.height / 2
  for (let row = 0; row < sign.height; row++)
    for (let column = 0; column < sign.width; column++) {
      const from = (row * sign.width + column) * 4
      if (sign.pixels[from + 3]! > 127)
        pixels.set(sign.pixels.subarray(from, from + 4), ((top + row) * tileSize + left + column) * 4)
    }
}

function windBarbs(tile: Tile, { altitude, at, weather }: WeatherMap) {
  const places = [32, 96, 160, 224]
  return places
    .flatMap(y =>
      places.map(x => {
        // Altitude changes only the speed here, not the time: at 30 (thousand feet) the speed is
        // tripled, so 20 knots are drawn as 60.
        const { direction, speed } = weather.at(placeAt(tile, x, y), at).wind
        return windBarb(x, y, { direction, speed: speed * (1 + altitude / 15) })
      }),
    )
    .join('')
}

/** Each area with its hatching; those too small for the scale as a sign alone. */
function closedAreas(tile: Tile, { closed }: WeatherMap) {
  const areas = closed.map(ring => {
    const points = ring.map(place => pointOf(tile, place))
    // The mean of the corners, in pixels. The sign drawn there has a radius of 10 and hides an
    // area smaller than itself.
    const [x, y] = [0, 1].map(axis => points.reduce((sum, point) => sum + point[axis]!, 0) / points.length)
    return `<path d="M${points.map(point => point.join(' ')).join('L')}Z" fill="url(#lines)" stroke="#c62828" stroke-width="2.5"/>
      <circle cx="${x}" cy="${y}" r="10" fill="#fff" stroke="#c62828" stroke-width="2.5"/>
      <text x="${x}" y="${y! + 5}" text-anchor="middle" font-family="Montserrat" font-weight="800" font-size="13" fill="#c62828">R</text>`
  })
  return `<defs><pattern id="lines" width="8" height="8" patternUnits="userSpaceOnUse"><rect width="8" height="8" fill="#c62828" fill-opacity=".15"/><path d="M-2 2L2 -2M0 8L8 0M6 10L10 6" stroke="#c62828" stroke-opacity=".6" stroke-width="1.4"/></pattern></defs>${areas.join('')}`
}
