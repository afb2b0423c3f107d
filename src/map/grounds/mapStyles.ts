/*
 * Holds the style rules for the default, dimmed and dark looks of the base map. Rules are applied
 * in order, so a later one wins where two set the same property of the same feature. The default
 * look and its low-brightness variant share one list; the dark one is written out in full and
 * takes nothing from it, so a change to the shared list has to be repeated there if it is to hold
 * in the dark too.
 */
import type { MapStyleEntry } from '@/platform/map/types'

/**
 * This one object stands in rules of all three styles, so changing it in place would change them
 * together.
 */
const hidden = { visibility: 'off' }
const shown = { visibility: 'on' }

/**
 * Also spread behind the label colours of `defaultLowBright`: those set only colours, these only
 * visibility, so neither undoes the other.
 */
const standard: MapStyleEntry[] = [
  { featureType: 'administrative.land_parcel', stylers: [hidden] },
  { featureType: 'administrative.neighborhood', stylers: [hidden] },
  { featureType: 'poi', stylers: [hidden] },
  { featureType: 'transit', stylers: [shown] },
  { featureType: 'water', elementType: 'labels.text', stylers: [hidden] },
]

/** What the base map looks like in each of its styles. */
export const mapStyles = {
  default: standard,

  // A strongly dimmed map needs darker labels.
  defaultLowBright: [
    { featureType: 'all', elementType: 'labels.text.fill', stylers: [{ color: '#2C2C2C' }] },
    { featureType: 'all', elementType: 'labels.text.stroke', stylers: [{ color: '#999999' }] },
    ...standard,
  ] as MapStyleEntry[],

  dark: [
    { elementType: 'labels.text.fill', stylers: [{ color: '#AAAAAA' }] },
    { elementType: 'labels.text.stroke', stylers: [hidden] },
    { featureType: 'administrative', elementType: 'geometry.fill', stylers: [{ color: '#000000' }] },
    {
      featureType: 'administrative',
      elementType: 'geometry.stroke',
      stylers: [{ color: '#144b53' }, { lightness: 14 }, { weight: 1.4 }],
    },
    { featureType: 'landscape', stylers: [{ color: '#08304b' }] },
    { featureType: 'poi', stylers: [hidden] },
    { featureType: 'road.arterial', elementType: 'geometry.fill', stylers: [{ color: '#000000' }] },
    {
      featureType: 'road.arterial',
      elementType: 'geometry.stroke',
      stylers: [{ color: '#0b3d51' }, { lightness: 16 }],
    },
    { featureType: 'road.highway', elementType: 'geometry.fill', stylers: [{ color: '#000000' }] },
    {
      featureType: 'road.highway',
      elementType: 'geometry.stroke',
      stylers: [{ color: '#0b434f' }, { lightness: 25 }],
    },
    { featureType: 'road.local', elementType: 'geometry', stylers: [{ color: '#000000' }] },
    { featureType: 'transit', stylers: [shown] },
    {
      featureType: 'transit.station.airport',
      elementType: 'geometry',
      stylers: [{ saturation: 20 }, { lightness: -80 }],
    },
    { featureType: 'transit.station.airport', elementType: 'labels.text.stroke', stylers: [hidden] },
    { featureType: 'water', stylers: [{ color: '#021019' }] },
    { featureType: 'water', elementType: 'labels.text', stylers: [hidden] },
  ] as MapStyleEntry[],
}
