import type { ComponentType } from 'react'
import { shallowEqual } from 'react-redux'
import type { AircraftClass } from '@/api/constants/aircraftClasses'
import type { FilterRange, MapFilter } from '@/api/constants/mapFilter'
import type { SourceKey } from '@/api/constants/sources'
import { analyticsLogEvent } from '@/core/analyticsParamsSlice'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { applyFilter } from './applyFilter'
import type { FlightStatus } from './controls/FlightStatusFilter'
import type { CodesFilterProps } from './controls/SearchFilter'

// Each filter reads and writes its own part of the map's filter, so that a change draws nothing else anew.

function change(changes: Partial<MapFilter>, filter_type: string, value: unknown) {
  applyFilter(changes)
  dispatch(analyticsLogEvent('filter_applied', { filter_type, filter_value: JSON.stringify(value) }))
}

interface CodesProps {
  field: 'aircraft' | 'airport' | 'routes' | 'airline' | 'squawk' | 'country'
  control: ComponentType<CodesFilterProps>
}

/** A list, which the filter holds as a text joined by commas. */
export function Codes({ field, control: Control }: CodesProps) {
  const codes = useSelector(state => state.mapFilters.filters[field])
  return (
    <Control
      values={codes?.split(',') ?? []}
      onChange={values => {
        const joined = values.join() || null
        change({ [field]: joined }, field, joined)
      }}
    />
  )
}

interface FlagsProps<Key> {
  keys: Key[]
  /** What they are called together. */
  type: string
  control: ComponentType<{ values: Key[]; onChange(values: Key[]): void }>
}

/** Switches of the filter, of which some are on. */
export function Flags<Key extends AircraftClass | FlightStatus | SourceKey>({
  keys,
  type,
  control: Control,
}: FlagsProps<Key>) {
  const values = useSelector(state => keys.filter(key => state.mapFilters.filters[key]), shallowEqual)
  return (
    <Control
      values={values}
      onChange={chosen =>
        change(Object.fromEntries(keys.map(key => [key, chosen.includes(key)])), type, chosen)
      }
    />
  )
}

interface RangeProps {
  field: 'speed' | 'altitude' | 'distance' | 'duration'
  control: ComponentType<{ values: FilterRange; onChange(values: FilterRange): void }>
}

export function Range({ field, control: Control }: RangeProps) {
  const values = useSelector(state => state.mapFilters.filters[field])
  return <Control values={values} onChange={range => change({ [field]: range }, field, range)} />
}
