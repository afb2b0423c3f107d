import type { PageProps } from '@/core/routeNames'
import { FlightGroupsPage } from '@/history/FlightGroupsPage'
import { useHistory } from '@/history/useHistory'
import { Trans } from '@/i18n/Trans'
import { T3 } from '@/ui/text/Type'

/** The flights under one number, of the last days and the next ones. */
export function FlightHistoryPage({ route: { params } }: PageProps<'FlightHistoryPage'>) {
  const { flightNumber } = params
  const history = useHistory('fnia', flightNumber)
  const title = (
    <Trans
      i18nKey="flightNumberHistory"
      values={{ flightNumber }}
      components={{ em: <T3 color="primary" /> }}
    />
  )
  return <FlightGroupsPage title={title} history={history} />
}
