import type { MapStyleEntry } from '../types'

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

/** The wishes that this map can fulfil; what the entries leave open is undefined. */
export function readMapStyle(entries: MapStyleEntry[]) {
  const color = (feature: string, element: string) => {
    const stylers = stylersOf(entries, feature, element)
    return stylers.visibility === 'off' ? 'transparent' : (stylers.color as string | undefined)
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
