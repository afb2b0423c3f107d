import { type FilterRange, mapDefaults } from '@/api/constants/mapFilter'
import { geoUnits } from '@/api/geo/geoUnits'
import type { Units } from '@/api/geo/units'
import { t } from '@/i18n/i18n'
import { RangeFilter } from './RangeFilter'

interface RangeProps {
  values: FilterRange
  onChange(values: FilterRange): void
}
interface MeasuredProps<Unit> extends RangeProps {
  /** In which the user reads it; the filter stays in its own. */
  unit: Unit
}

const bounds = (field: 'speed' | 'altitude' | 'distance' | 'duration') => {
  const [min, max] = mapDefaults.filter[field]
  return { min, max }
}

export const GroundSpeedFilter = (props: MeasuredProps<Units['speed']>) => (
  <RangeFilter
    {...props}
    {...bounds('speed')}
    title={t('groundSpeed')}
    step={10}
    formatLabel={knots => geoUnits.knotsToUnit(knots, props.unit)}
  />
)

export const AltitudeFilter = (props: MeasuredProps<Units['altitude']>) => (
  <RangeFilter
    {...props}
    {...bounds('altitude')}
    title={t('altitude')}
    step={500}
    formatLabel={feet => geoUnits.feetToUnit(feet, props.unit)}
  />
)

export const DistanceFilter = (props: MeasuredProps<Units['distance']>) => (
  <RangeFilter
    {...props}
    {...bounds('distance')}
    title={t('flightDistance')}
    step={100}
    formatLabel={kilometres => geoUnits.round(geoUnits.kmToUnit(kilometres, props.unit), 0)}
  />
)

export const DurationFilter = (props: RangeProps) => {
  const range = bounds('duration')
  // The longest one stands for all that are longer.
  return (
    <RangeFilter
      {...props}
      {...range}
      title={t('flightDuration')}
      unit={props.values[1] === range.max ? 'h+' : 'h'}
    />
  )
}
