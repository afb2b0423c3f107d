import type { MapStyleEntry, MapViewProps } from '@/platform/map/types'
import { readMapStyle } from './mapStyle'

/** The picture that lies on the land under everything else. */
export interface LandPicture {
  kind: 'relief' | 'satellite'
  opacity: number
  closeOpacity: number // from zoom 10 on, where the picture has nothing more to tell
  saturation?: number
  contrast?: number
  darkest?: number
  brightest?: number
}

export interface Palette {
  land: string
  picture?: LandPicture
  water: string
  deepWater: string
  river: string
  urban: string
  newLand: string // which the coast lines don't know yet
  airport: string
  runway: string
  border: string
  borderCasing: string
  borderWeight: number
  state: string
  country: string
  capital: string
  city: string
  town: string
  sea: string
  halo: string
  shows: { ground: boolean; borders: boolean; names: boolean; seaNames: boolean }
}

const everything = { ground: true, borders: true, names: true, seaNames: true }

const standard: Palette = {
  land: '#f7f5f0',
  picture: { kind: 'relief', opacity: 0.42, closeOpacity: 0.08, saturation: -0.5, darkest: 0.12 },
  water: '#b9d6ea',
  deepWater: '#9cc3de',
  river: '#a9cce3',
  urban: '#e6dfd2',
  newLand: '#f1efe8',
  airport: '#e3e1e9',
  runway: '#b4afbf',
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
  water: '#021019',
  deepWater: '#01090f',
  river: '#04202f',
  urban: '#0d3a57',
  newLand: '#0c3652',
  airport: '#0f4160',
  runway: '#3a7390',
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
  shows: everything,
}

const terrain: Palette = {
  land: '#dfe6cf',
  picture: { kind: 'relief', opacity: 1, closeOpacity: 0.7 },
  water: '#aed3e8',
  deepWater: '#82b4d4',
  river: '#86b8d6',
  urban: 'rgba(150,140,130,.30)',
  newLand: '#dcdfce',
  airport: '#d6d4dc',
  runway: '#a29cb0',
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
  shows: everything,
}

const hybrid: Palette = {
  land: '#3f4a2e',
  picture: { kind: 'satellite', opacity: 1, closeOpacity: 1, saturation: -0.22, brightest: 0.82 },
  water: '#183e61',
  deepWater: '#0a2038',
  river: '#264f6d',
  urban: 'rgba(168,162,152,.30)',
  newLand: '#777c62',
  airport: 'rgba(0,0,0,0)',
  runway: '#a9ada6',
  border: 'rgba(255,255,255,.75)',
  borderCasing: 'rgba(0,0,0,.42)',
  borderWeight: 1,
  state: 'rgba(255,255,255,.38)',
  country: '#ffffff',
  capital: '#ffffff',
  city: '#f2f5f7',
  town: '#e8edf0',
  sea: '#9cc3e4',
  halo: 'rgba(10,18,26,.75)',
  shows: everything,
}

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
  const base = isDark(wish.land) ? dark : standard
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

/** Like phones, the map applies style entries to its standard type only. */
export function choosePalette({
  mapType,
  customMapStyle = [],
}: Pick<MapViewProps, 'mapType' | 'customMapStyle'>) {
  return mapType === 'standard' ? withMapStyle(customMapStyle) : { terrain, hybrid, satellite, none }[mapType]
}
