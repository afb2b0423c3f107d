import type { PageProps } from '@/core/routeNames'
import { FlightGroupsPage } from '@/history/FlightGroupsPage'
import { useHistory } from '@/history/useHistory'
import { SubjectTitle } from '@/ui/frames/SubjectTitle'

/** The flights of one aircraft, of the last days and the next ones. */
export function AircraftActivityPage({ route: { params } }: PageProps<'AircraftActivityPage'>) {
  const { registration } = params
  const history = useHistory('acr', registration)
  const title = <SubjectTitle i18nKey="aircraftActivityPageTop" values={{ registration }} />
  return <FlightGroupsPage title={title} history={history} />
}
