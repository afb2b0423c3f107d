/*
 * Offers the aircraft classes as chips, in the order of the options. No defaultValues are given,
 * so all seven keys together count as "all" and leave the section inactive.
 */
import type { AircraftClass } from '@/api/constants/aircraftClasses'
import { t } from '@/i18n/i18n'
import { ChipsFilter } from './ChipsFilter'

interface AircraftClassFilterProps {
  values: AircraftClass[]
  onChange(values: AircraftClass[]): void
}

export const AircraftClassFilter = (props: AircraftClassFilterProps) => (
  <ChipsFilter
    {...props}
    title={t('aircraftClass')}
    options={{
      A: t('airliner'),
      B: t('businessJet'),
      G: t('generalAviation'),
      C: t('cargo'),
      M: t('military'),
      H: t('helicopter'),
      '?': t('unknown'),
    }}
  />
)
