/*
 * Lets the user collect airlines by searching. From the picked airline only its alic code is
 * added.
 */
import { t } from '@/i18n/i18n'
import { SearchAirlineModal } from '@/pickers/SearchAirlineModal'
import { type CodesFilterProps, SearchFilter } from './SearchFilter'

export const AirlineFilter = (props: CodesFilterProps) => (
  <SearchFilter
    {...props}
    title={t('airline')}
    addText={t('addAirlines')}
    renderDialog={(dialog, add) => <SearchAirlineModal {...dialog} onSelect={({ alic }) => add(alic)} />}
  />
)
