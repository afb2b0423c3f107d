/*
 * Lists the chosen routes, each held as one text of two airport designators joined by a hyphen,
 * which SearchRouteModal's pair of airports is turned into.
 */
import { useUnits } from '@/core/useUnits'
import { t } from '@/i18n/i18n'
import { type CodesFilterProps, SearchFilter } from './SearchFilter'
import { SearchRouteModal } from './SearchRouteModal'

function routeText(route: string) {
  // A route open at one end, such as 'LIS-', gives an empty destination.
  const [origin, destination] = route.split('-')
  return t('routeLabel', { origin, destination })
}

export function RouteFilter(props: CodesFilterProps) {
  const { designator } = useUnits()
  return (
    <SearchFilter
      {...props}
      title={t('route')}
      addText={t('addRoute')}
      formatValue={routeText}
      renderDialog={(dialog, add) => (
        <SearchRouteModal
          {...dialog}
          onSelect={airports => add(airports.map(({ icao, iata }) => designator(icao, iata)).join('-'))}
        />
      )}
    />
  )
}
