import type { MapStyleEntry } from '@/platform/map/types'

type Stylers = Record<string, string | number>

// "water" covers "water.lake", and an entry without a name covers everything.
const covers = (name: string | undefined, what: string) =>
  !name || name === 'all' || name === what || what.startsWith(`${name}.`)

/** What a list of style entries says about one element of one feature; later entries win. */
const stylersOf = (entries: MapStyleEntry[], feature: string, element: string): Stylers =>
  Object.assign(
    {},
    ...entries
      .filter(entry => covers(entry.featureType, feature) && covers(entry.elementType, element))
      .flatMap(entry => entry.stylers),
  )

// Per cent of the way to white, or to black below 0.
function lighten(color: string, percent: number) {
  const target = percent > 0 ? 255 : 0
  const parts = [1, 3, 5].map(at => Number.parseInt(color.slice(at, at + 2), 16))
  return `rgb(${parts.map(part => Math.round(part + ((target - part) * Math.abs(percent)) / 100)).join()})`
}

/** The wishes that this map can fulfil; what the entries leave open is undefined. */
export function readMapStyle(entries: MapStyleEntry[]) {
  const color = (feature: string, element: string) => {
    const { visibility, color, lightness } = stylersOf(entries, feature, element)
    if (visibility === 'off') return 'transparent'
    return color === undefined ? undefined : lighten(`${color}`, Number(lightness ?? 0))
  }
  return {
    land: color('landscape', 'geometry.fill'),
    water: color('water', 'geometry.fill'),
    border: color('administrative.country', 'geometry.stroke'),
    borderWeight: stylersOf(entries, 'administrative.country', 'geometry.stroke').weight as
      | number
      | undefined,
    names: color('administrative', 'labels.text.fill'),
    halo: color('administrative', 'labels.text.stroke'),
    showsSeaNames: stylersOf(entries, 'water', 'labels.text.fill').visibility !== 'off',
  }
}
