/*
 * Lets the user collect airports by searching. The designator function from useUnits turns the
 * picked airport's ICAO and IATA codes into the one value that is added.
 */
import { useUnits } from '@/core/useUnits'
import { t } from '@/i18n/i18n'
import { SearchAirportModal } from '@/pickers/SearchAirportModal'
import { type CodesFilterProps, SearchFilter } from './SearchFilter'

export function AirportFilter(props: CodesFilterProps) {
  const { designator } = useUnits()
  return (
    <SearchFilter
      {...props}
      title={t('airport')}
      addText={t('addAirport')}
      renderDialog={(dialog, add) => (
        <SearchAirportModal {...dialog} onSelect={({ icao, iata }) => add(designator(icao, iata)!)} />
      )}
    />
  )
}
