import type { PageProps } from '@/core/routeNames'
import { FlightGroupsPage } from '@/history/FlightGroupsPage'
import { useHistory } from '@/history/useHistory'
import { Trans } from '@/i18n/Trans'
import { T3 } from '@/ui/text/Type'

/** The flights of one aircraft, of the last days and the next ones. */
export function AircraftActivityPage({ route: { params } }: PageProps<'AircraftActivityPage'>) {
  const { registration } = params
  const history = useHistory('acr', registration)
  const title = (
    <Trans
      i18nKey="aircraftActivityPageTop"
      values={{ registration }}
      components={{ em: <T3 color="primary" /> }}
    />
  )
  return <FlightGroupsPage title={title} history={history} />
}
