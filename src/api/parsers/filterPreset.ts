/*
 * Translates the map's filter into a preset, which holds only what differs from the defaults, and
 * back into a whole filter. Both directions share the tables below, which pair the preset's keys
 * with the filter's fields, so a field added to the right table is written and read alike. Reading
 * starts from the defaults and applies one key after another.
 */
import { type FilterRange, type MapFilter, mapDefaults } from '@/api/constants/mapFilter'
import { SOURCE_FILTERS, type SourceKey } from '@/api/constants/sources'
import type { FilterGroup, FilterPreset } from '@/contract/filterSets'

const defaults = mapDefaults.filter

/**
 * Preset keys stand on the left and filter fields on the right; some differ, as with "route" and
 * "routes". The order here is the order of the groups in a preset.
 */
const lists = {
  airport: 'airport',
  airline: 'airline',
  route: 'routes',
  squawk: 'squawk',
  country: 'country',
  'aircraft-model': 'aircraft',
} as const satisfies Partial<Record<keyof FilterGroup, keyof MapFilter>>
const ranges = ['altitude', 'speed', 'duration', 'distance'] as const
type Range = (typeof ranges)[number]
/**
 * The low end has to come first, as both conversions rely on that position.
 */
const ends = (field: Range) =>
  [`${field}-from`, `${field}-to`] as const satisfies readonly (keyof FilterGroup)[]

const sources = Object.keys(SOURCE_FILTERS) as SourceKey[]
const statuses = [
  'onair',
  'ground',
  'delayed',
  'diverted',
  'blocked',
] as const satisfies (keyof FilterGroup)[]
const classes = ['?', 'A', 'B', 'C', 'G', 'H', 'M'] as const
/**
 * Typed as plain strings, so that includes accepts any key found in a preset.
 */
const flags: string[] = [...sources, ...statuses]

export function convertFiltersToPreset(filter: MapFilter): FilterPreset {
  const isChanged = (field: keyof MapFilter) => filter[field] !== defaults[field]
  const changedFlags = (fields: readonly (keyof MapFilter)[]) =>
    Object.fromEntries(fields.filter(isChanged).map(field => [field, filter[field]]))
  // Each end is compared on its own, since two range arrays are never equal by identity. Speed [0,
  // 500] with only its upper end moved gives just "speed-to": 500.
  const changedEnds = (field: Range) => {
    const [low, high] = filter[field]
    const [from, to] = ends(field)
    return {
      ...(low !== defaults[field][0] && { [from]: low }),
      ...(high !== defaults[field][1] && { [to]: high }),
    }
  }
  const shownClasses = classes.filter(letter => filter[letter])
  // With all classes shown the group is left out, while an empty list is kept and means that none
  // is shown.
  const changedClasses: FilterGroup =
    shownClasses.length < classes.length ? { 'aircraft-classes': shownClasses } : {}

  return [
    ...Object.entries(lists).map(([key, field]) => (isChanged(field) ? { [key]: filter[field] } : {})),
    ...ranges.map(changedEnds),
    changedFlags(sources),
    changedFlags(statuses),
    changedClasses,
  ].filter(group => Object.keys(group).length > 0)
}

function setByKey(filter: Pick<MapFilter, Range>, key: string, value: unknown): Partial<MapFilter> {
  if (Object.hasOwn(lists, key)) return { [lists[key as keyof typeof lists]]: value }
  if (flags.includes(key)) return { [key]: value }
  if (key === 'aircraft-classes') {
    // Only hidden classes are written, so the shown ones rely on being switched on in the
    // defaults.
    const hidden = classes.filter(letter => !(value as string[]).includes(letter))
    return Object.fromEntries(hidden.map(letter => [letter, false]))
  }
  const range = ranges.find(field => ends(field).some(end => end === key))
  if (!range) return {} // written by a newer version
  // The other end is taken from the filter built so far. "distance-from" 100 and then
  // "distance-to" 900 therefore end as [100, 900], instead of the second undoing the first.
  const [low, high] = filter[range]
  return { [range]: (key === ends(range)[0] ? [value, high] : [low, value]) as FilterRange }
}

/** The whole filter, so that it replaces whatever filters the map. Only its caller knows the preset's id. */
export function convertPresetToFilters(preset: FilterPreset): Omit<MapFilter, 'preset'> {
  // The rest pattern makes a new object, and ranges are replaced rather than edited, so the shared
  // defaults stay unchanged.
  const { preset: _id, ...filter } = defaults
  for (const [key, value] of preset.flatMap(group => Object.entries(group)))
    Object.assign(filter, setByKey(filter, key, value))
  return filter
}

/** Whether the user has narrowed the map. */
export const isFiltersApplied = (filter: MapFilter) =>
  filter.fms !== defaults.fms || convertFiltersToPreset(filter).length > 0
