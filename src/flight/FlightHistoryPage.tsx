import type { PageProps } from '@/core/routeNames'
import { FlightGroupsPage } from '@/history/FlightGroupsPage'
import { useHistory } from '@/history/useHistory'
import { SubjectTitle } from '@/ui/frames/SubjectTitle'

/** The flights under one number, of the last days and the next ones. */
export function FlightHistoryPage({ route: { params } }: PageProps<'FlightHistoryPage'>) {
  const { flightNumber } = params
  const history = useHistory('fnia', flightNumber)
  const title = <SubjectTitle i18nKey="flightNumberHistory" values={{ flightNumber }} />
  return <FlightGroupsPage title={title} history={history} />
}
