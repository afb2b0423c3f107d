/*
 * Lays out the controls of the map filter and ties each to the part of the filter it edits. Flags,
 * Codes and Range get a field or type together with a control, and they have to supply the values
 * and onChange which the controls require. Yes-or-no groups go through Flags, lists of codes
 * through Codes and pairs of numbers through Range, so a control must match its wrapper.
 * Everything below the flight status sits inside Later.
 */
import { AIRCRAFT_CLASSES, type AircraftClass } from '@/api/constants/aircraftClasses'
import { SOURCE_FILTERS, type SourceKey } from '@/api/constants/sources'
import { FLIGHT_STATUSES } from '@/api/constants/statuses'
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
import { Codes, Flags, Range } from './filterFields'

/**
 * The key lists are built once when the module loads, so each render passes the same arrays. The
 * casts are needed because Object.keys is typed as string[].
 */
const classes = Object.keys(AIRCRAFT_CLASSES) as AircraftClass[]
/**
 * Holds the statuses for admins too; FlightStatusFilter itself decides which of them a user is
 * offered.
 */
const statuses = Object.keys(FLIGHT_STATUSES) as FlightStatus[]
const sources = Object.keys(SOURCE_FILTERS) as SourceKey[]

/** All filters of the map, one below the other. */
export const FiltersForm = () => (
  <>
    <Flags keys={classes} type="aircraft_class" control={AircraftClassFilter} />
    <Line />
    <Codes field="aircraft" control={AircraftModelFilter} />
    <Line />
    <Codes field="airport" control={AirportFilter} />
    <Line />
    <Flags keys={statuses} type="status" control={FlightStatusFilter} />
    <Later>
      <Line />
      <Codes field="routes" control={RouteFilter} />
      <Line />
      <Codes field="airline" control={AirlineFilter} />
      <Line />
      <Range field="speed" control={GroundSpeedFilter} />
      <Line />
      <Range field="altitude" control={AltitudeFilter} />
      <Line />
      <Range field="distance" control={DistanceFilter} />
      <Line />
      <Range field="duration" control={DurationFilter} />
      <Line />
      <Codes field="squawk" control={SquawkFilter} />
      <Line />
      <Flags keys={sources} type="source" control={DataSourceFilter} />
      <Line />
      <Codes field="country" control={CountriesOfRegistrationFilter} />
    </Later>
  </>
)
