/*
 * Holds the colours and strengths of each map look and picks the one to use. For the standard type
 * `withMapStyle` reads the style entries and lays them over the light or the dark base; for the
 * other types `choosePalette` takes a fixed constant. Quiet names are applied last, on a copy. The
 * constants and their `shows` objects are shared between results, so a caller must not change a
 * palette it receives.
 */
import type { MapStyleEntry, MapViewProps } from '@/platform/map/types'
import { readMapStyle } from './mapStyle'

/** The picture that lies on the land under everything else. */
interface LandPicture {
  kind: 'relief' | 'satellite'
  opacity: number
  closeOpacity: number // from zoom 10 on, where the picture has nothing more to tell
  saturation?: number
  contrast?: number
  /**
   * Lifts black to this value: 0.74 squeezes the picture into 0.74 to 1, which leaves a pale tint.
   */
  darkest?: number
  brightest?: number
}

/** A pale hint at woods, fields and glaciers on close maps, taken from the satellite picture. */
type LandCover = Pick<LandPicture, 'opacity' | 'saturation' | 'contrast' | 'darkest' | 'brightest'>

export interface Palette {
  land: string
  picture?: LandPicture
  cover?: LandCover
  water: string
  deepWater: string
  depthFade: [from: number, to: number] // zooms between which the sea's depth disappears
  lake?: string // else as the sea
  river: string
  urban: string
  motorway: string
  road: string
  newLand: string // which the coast lines don't know yet
  airport: string
  runway: string
  airportName: string
  border: string
  borderCasing: string
  /**
   * A factor on the widths of the border lines, not a width in pixels.
   */
  borderWeight: number
  state: string
  country: string
  capital: string
  city: string
  town: string
  sea: string
  halo: string
  /**
   * Applies to names and city dots alike; `choosePalette` sets it to 0.4 for quiet names.
   */
  nameOpacity: number
  /**
   * Switches layers between visible and hidden; the colours must be there even for what is hidden.
   */
  shows: { ground: boolean; borders: boolean; names: boolean; seaNames: boolean }
}

const everything = { ground: true, borders: true, names: true, seaNames: true }

const standard: Palette = {
  land: '#f7f5f0',
  cover: { opacity: 0.5, saturation: 0.35, darkest: 0.74, contrast: 0.3 },
  picture: { kind: 'relief', opacity: 0.42, closeOpacity: 0.08, saturation: -0.5, darkest: 0.12 },
  water: '#b9d6ea',
  deepWater: '#9cc3de',
  depthFade: [6, 9],
  river: '#a9cce3',
  urban: '#ebe6dc',
  motorway: '#bdaf98',
  road: '#cdc2b0',
  newLand: '#f1efe8',
  airport: '#e3e1e9',
  runway: '#b4afbf',
  airportName: '#6a5f80',
  border: '#8a8499',
  borderCasing: 'rgba(138,132,153,.14)',
  borderWeight: 1,
  state: '#aaa3b5',
  country: '#4a4459',
  capital: '#2b323c',
  city: '#444c57',
  town: '#5a626c',
  sea: '#4f86ac',
  halo: 'rgba(255,255,255,.88)',
  nameOpacity: 1,
  shows: everything,
}

const dark: Palette = {
  land: '#08304b',
  picture: {
    kind: 'relief',
    opacity: 0.16,
    closeOpacity: 0.04,
    saturation: -1,
    contrast: 0.5,
    brightest: 0.3,
  },
  cover: { opacity: 0.14, saturation: -1, contrast: 0.2, darkest: 0.05, brightest: 0.6 },
  water: '#021019',
  deepWater: '#01090f',
  depthFade: [6, 9],
  river: '#04202f',
  urban: '#0d3a57',
  motorway: '#2a6382',
  road: '#1c506d',
  newLand: '#0c3652',
  airport: '#0f4160',
  runway: '#3a7390',
  airportName: '#7fb0cc',
  border: '#35646b',
  borderCasing: 'rgba(2,16,25,.35)',
  borderWeight: 1.4,
  state: '#1f4f66',
  country: '#8fa6b5',
  capital: '#cfd9e0',
  city: '#aebdca',
  town: '#8799a8',
  sea: '#45657f',
  halo: 'rgba(3,20,32,.8)',
  nameOpacity: 1,
  shows: everything,
}

const terrain: Palette = {
  land: '#dfe6cf',
  picture: { kind: 'relief', opacity: 1, closeOpacity: 0.7 },
  water: '#aed3e8',
  deepWater: '#82b4d4',
  depthFade: [6, 9],
  river: '#86b8d6',
  urban: 'rgba(150,140,130,.30)',
  motorway: '#b5aa98',
  road: '#c3baa8',
  newLand: '#dcdfce',
  airport: '#d6d4dc',
  runway: '#a29cb0',
  airportName: '#5f5673',
  border: '#7d7487',
  borderCasing: 'rgba(120,110,130,.16)',
  borderWeight: 1,
  state: '#a89fa8',
  country: '#463f50',
  capital: '#2a2f36',
  city: '#3d434b',
  town: '#50565c',
  sea: '#3f7aa3',
  halo: 'rgba(255,255,255,.8)',
  nameOpacity: 1,
  shows: everything,
}

const hybrid: Palette = {
  land: '#3f4a2e',
  picture: { kind: 'satellite', opacity: 1, closeOpacity: 1, saturation: 0.04 },
  water: '#1d4a74',
  deepWater: '#071a33',
  depthFade: [4.5, 7],
  lake: '#173b5c',
  river: '#2b5878',
  urban: 'transparent', // the picture shows the cities
  motorway: '#9c9680',
  road: '#807c66',
  newLand: '#777c62',
  airport: 'rgba(0,0,0,0)',
  runway: '#a9ada6',
  airportName: '#e3dcf5',
  border: 'rgba(255,255,255,.75)',
  borderCasing: 'rgba(0,0,0,.25)',
  borderWeight: 1,
  state: 'rgba(255,255,255,.38)',
  country: '#ffffff',
  capital: '#ffffff',
  city: '#f2f5f7',
  town: '#e8edf0',
  sea: '#9cc3e4',
  halo: 'rgba(10,18,26,.75)',
  nameOpacity: 1,
  shows: everything,
}

/**
 * Differs from hybrid in visibility alone, so switching between the two leaves colours and
 * pictures as they are.
 */
const satellite: Palette = {
  ...hybrid,
  shows: { ground: true, borders: false, names: false, seaNames: false },
}

const none: Palette = {
  ...standard,
  land: '#E5E3DF',
  shows: { ground: false, borders: false, names: false, seaNames: false },
}

// Of the form that the style reader gives.
const isDark = (color = '') => Number(/\d+/.exec(color)?.[0] ?? 255) < 128

function withMapStyle(entries: MapStyleEntry[]): Palette {
  const wish = readMapStyle(entries)
  // The first number of the land colour, its red, decides: `rgb(8,48,75)` gives 8 and so the dark
  // base. A missing land wish or `transparent` holds no number, counts as 255 and leads to the
  // light base.
  const base = isDark(wish.land) ? dark : standard
  // `??` falls back to the base only where the wish is undefined, so a weight of 0 or a
  // `transparent` stands. One name colour serves countries, capitals, cities and towns, and
  // `newLand` follows the land so that it doesn't stand out. Roads, rivers and the sea's names
  // keep the base colours.
  return {
    ...base,
    land: wish.land ?? base.land,
    newLand: wish.land ?? base.newLand,
    water: wish.water ?? base.water,
    border: wish.border ?? base.border,
    borderWeight: wish.borderWeight ?? base.borderWeight,
    country: wish.names ?? base.country,
    capital: wish.names ?? base.capital,
    city: wish.names ?? base.city,
    town: wish.names ?? base.town,
    halo: wish.halo ?? base.halo,
    shows: { ...base.shows, seaNames: wish.showsSeaNames },
  }
}

type Look = Pick<MapViewProps, 'mapType' | 'customMapStyle' | 'quietNames'>

/**
 * Style entries are compared by identity: a new array with equal entries counts as another look.
 */
export const sameLook = (a: Look, b: Look) =>
  a.mapType === b.mapType && a.customMapStyle === b.customMapStyle && a.quietNames === b.quietNames

/** Like phones, the map applies style entries to its standard type only. */
export function choosePalette({ mapType, customMapStyle = [], quietNames }: Look): Palette {
  const palette =
    mapType === 'standard' ? withMapStyle(customMapStyle) : { terrain, hybrid, satellite, none }[mapType]
  // The spread makes a copy, so the shared constants keep their own `nameOpacity`.
  return quietNames ? { ...palette, nameOpacity: 0.4 } : palette
}
