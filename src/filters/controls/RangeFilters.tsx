/*
 * Sets up RangeFilter for speed, altitude, distance and duration. Each control takes its limits
 * from the map defaults and its own step. The first three read the user's unit from the store and
 * use it for both the conversion and the suffix, so figure and unit agree; onChange still reports
 * stored units.
 */
import { type FilterRange, mapDefaults } from '@/api/constants/mapFilter'
import { geoUnits } from '@/format/geoUnits'
import { t } from '@/i18n/i18n'
import { useSelector } from '@/store/hooks'
import { RangeFilter } from './RangeFilter'

// The filter keeps knots, feet, kilometres and hours; only the labels go by the user's units.

interface RangeProps {
  values: FilterRange
  onChange(values: FilterRange): void
}

/**
 * Using the defaults as limits makes an untouched filter span the whole slider, which RangeFilter
 * takes as inactive.
 */
const bounds = (field: 'speed' | 'altitude' | 'distance' | 'duration') => {
  const [min, max] = mapDefaults.filter[field]
  return { min, max }
}

export function GroundSpeedFilter(props: RangeProps) {
  const unit = useSelector(state => state.settings.units.speed)
  return (
    <RangeFilter
      {...props}
      {...bounds('speed')}
      title={t('groundSpeed')}
      step={10}
      unit={unit}
      formatLabel={knots => geoUnits.knotsToUnit(knots, unit)}
    />
  )
}

/**
 * Steps are 500 feet whatever the unit shown, so in metres the label moves by about 152 at a time.
 */
export function AltitudeFilter(props: RangeProps) {
  const unit = useSelector(state => state.settings.units.altitude)
  return (
    <RangeFilter
      {...props}
      {...bounds('altitude')}
      title={t('altitude')}
      step={500}
      unit={unit}
      formatLabel={feet => geoUnits.feetToUnit(feet, unit)}
    />
  )
}

/**
 * Rounded after the conversion, because whole kilometres rarely give whole miles: 16000 km show as
 * 9942 mi.
 */
export function DistanceFilter(props: RangeProps) {
  const unit = useSelector(state => state.settings.units.distance)
  return (
    <RangeFilter
      {...props}
      {...bounds('distance')}
      title={t('flightDistance')}
      step={100}
      unit={unit}
      formatLabel={kilometres => geoUnits.round(geoUnits.kmToUnit(kilometres, unit), 0)}
    />
  )
}

/**
 * Keeps the default step of one hour. With a maximum of 14, [0, 14] reads "0 - 14h+" and [0, 10]
 * reads "0 - 10h".
 */
export function DurationFilter(props: RangeProps) {
  const range = bounds('duration')
  return (
    <RangeFilter
      {...props}
      {...range}
      title={t('flightDuration')}
      // The longest one stands for all that are longer.
      unit={props.values[1] === range.max ? 'h+' : 'h'}
    />
  )
}
