/*
 * Checks `choosePalette` through its result alone: style entries must shape the standard look and
 * leave the other types untouched.
 */
import type { MapStyleEntry } from '@/platform/map/types'
import { choosePalette } from './palettes'

/**
 * Entries without `elementType` cover every element, so the water colour reaches the fill; the
 * later `labels.text` entry switches off the sea names only.
 */
const dark: MapStyleEntry[] = [
  { elementType: 'labels.text.fill', stylers: [{ color: '#AAAAAA' }] },
  { elementType: 'labels.text.stroke', stylers: [{ visibility: 'off' }] },
  {
    featureType: 'administrative',
    elementType: 'geometry.stroke',
    stylers: [{ color: '#144b53' }, { weight: 1.4 }],
  },
  { featureType: 'landscape', stylers: [{ color: '#08304b' }] },
  { featureType: 'road.local', elementType: 'geometry', stylers: [{ color: '#000000' }] },
  { featureType: 'water', stylers: [{ color: '#021019' }] },
  { featureType: 'water', elementType: 'labels.text', stylers: [{ visibility: 'off' }] },
]

test('the standard map takes the colours of its style entries and ignores what it does not have', () => {
  expect(choosePalette({ mapType: 'standard', customMapStyle: dark })).toMatchObject({
    land: 'rgb(8,48,75)',
    water: 'rgb(2,16,25)',
    border: 'rgb(20,75,83)',
    borderWeight: 1.4,
    city: 'rgb(170,170,170)',
    halo: 'transparent',
    shows: { names: true, seaNames: false },
  })
})

test('other types keep their own look', () => {
  // The same type without entries serves as the yardstick, so new terrain colours don't break the
  // test.
  const plain = choosePalette({ mapType: 'terrain' })
  expect(choosePalette({ mapType: 'terrain', customMapStyle: dark })).toEqual(plain)
  expect(choosePalette({ mapType: 'none' })).toMatchObject({ land: '#E5E3DF', shows: { ground: false } })
})
