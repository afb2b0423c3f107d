import { AIRCRAFT_CLASSES, type AircraftClass } from '@/api/constants/aircraftClasses'
import type { FilterRange, MapFilter } from '@/api/constants/mapFilter'
import { SOURCE_FILTERS, type SourceKey } from '@/api/constants/sources'
import { FLIGHT_STATUSES } from '@/api/constants/statuses'
import type { Units } from '@/api/geo/units'
import { Later } from '@/ui/sheets/Later'
import { AircraftClassFilter } from './controls/AircraftClassFilter'
import { AircraftModelFilter } from './controls/AircraftModelFilter'
import { AirlineFilter } from './controls/AirlineFilter'
import { AirportFilter } from './controls/AirportFilter'
import { CountriesOfRegistrationFilter } from './controls/CountriesOfRegistrationFilter'
import { DataSourceFilter } from './controls/DataSourceFilter'
import { type FlightStatus, FlightStatusFilter } from './controls/FlightStatusFilter'
import { Line } from './controls/Line'
import { AltitudeFilter, DistanceFilter, DurationFilter, GroundSpeedFilter } from './controls/RangeFilters'
import { RouteFilter } from './controls/RouteFilter'
import { SquawkFilter } from './controls/SquawkFilter'

const classes = Object.keys(AIRCRAFT_CLASSES) as AircraftClass[]
const statuses = Object.keys(FLIGHT_STATUSES) as FlightStatus[]
const sources = Object.keys(SOURCE_FILTERS) as SourceKey[]

type Flag = AircraftClass | FlightStatus | SourceKey
type CodesField = 'aircraft' | 'airport' | 'routes' | 'airline' | 'squawk' | 'country'
type RangeField = 'speed' | 'altitude' | 'distance' | 'duration'

interface FiltersFormProps {
  filters: MapFilter
  units: Units
  /** Offers the statuses that only admins see. */
  isAdmin: boolean
  /** `value` is what the user chose, `type` what it belongs to. */
  onChange(changes: Partial<MapFilter>, type: string, value: unknown): void
}

/** All filters of the map, one below the other. */
export function FiltersForm({ filters, units, isAdmin, onChange }: FiltersFormProps) {
  const flags = <Key extends Flag>(keys: Key[], type: string) => ({
    values: keys.filter(key => filters[key]),
    onChange: (chosen: Key[]) =>
      onChange(Object.fromEntries(keys.map(key => [key, chosen.includes(key)])), type, chosen),
  })
  const codes = (field: CodesField) => ({
    values: filters[field]?.split(',') ?? [],
    onChange(chosen: string[]) {
      const joined = chosen.join() || null
      onChange({ [field]: joined }, field, joined)
    },
  })
  const range = (field: RangeField) => ({
    values: filters[field],
    onChange: (values: FilterRange) => onChange({ [field]: values }, field, values),
  })
  return (
    <>
      <AircraftClassFilter {...flags(classes, 'aircraft_class')} />
      <Line />
      <AircraftModelFilter {...codes('aircraft')} />
      <Line />
      <AirportFilter {...codes('airport')} />
      <Line />
      <FlightStatusFilter limited={!isAdmin} {...flags(statuses, 'status')} />
      <Later>
        <Line />
        <RouteFilter {...codes('routes')} />
        <Line />
        <AirlineFilter {...codes('airline')} />
        <Line />
        <GroundSpeedFilter unit={units.speed} {...range('speed')} />
        <Line />
        <AltitudeFilter unit={units.altitude} {...range('altitude')} />
        <Line />
        <DistanceFilter unit={units.distance} {...range('distance')} />
        <Line />
        <DurationFilter {...range('duration')} />
        <Line />
        <SquawkFilter {...codes('squawk')} />
        <Line />
        <DataSourceFilter {...flags(sources, 'source')} />
        <Line />
        <CountriesOfRegistrationFilter {...codes('country')} />
      </Later>
    </>
  )
}
