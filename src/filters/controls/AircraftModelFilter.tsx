/*
 * Lets the user collect aircraft models by searching. From the picked model only its act code goes
 * into the filter.
 */
import { t } from '@/i18n/i18n'
import { SearchAircraftModal } from '@/pickers/SearchAircraftModal'
import { type CodesFilterProps, SearchFilter } from './SearchFilter'

export const AircraftModelFilter = (props: CodesFilterProps) => (
  <SearchFilter
    {...props}
    title={t('aircraftModel')}
    addText={t('addAircraftModel')}
    renderDialog={(dialog, add) => <SearchAircraftModal {...dialog} onSelect={({ act }) => add(act)} />}
  />
)
