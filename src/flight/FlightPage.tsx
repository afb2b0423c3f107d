/*
 * Shows one flight on a page of its own. useFlightPage turns the page's parameters into a flight,
 * its route and a loading state; the flight then feeds the header, the body and the action sheet
 * behind the button in the top bar. As long as there is no flight, NothingToShow takes the place
 * of the content and offers the reload. Sharing builds a link from the flight's number and id and
 * hands the outcome to the copied notice.
 */
import type { FlightRecord } from '@/api/parsers/flightRecord'
import { serverSettings } from '@/api/settings'
import { navigate, resetStackNavigation } from '@/core/navigation'
import type { PageProps } from '@/core/routeNames'
import { useCopiedNotice } from '@/core/useCopiedNotice'
import { useFlightNumber } from '@/core/useUnits'
import { t } from '@/i18n/i18n'
import { share } from '@/platform/share'
import { NothingToShow } from '@/ui/boxes/NothingToShow'
import { Page } from '@/ui/frames/Page'
import { SubjectTitle } from '@/ui/frames/SubjectTitle'
import { MoreVertical } from '@/ui/icons/icons'
import { Flex } from '@/ui/layout/Flex'
import { withActionSheet } from '@/ui/menus/ActionSheetProvider'
import { FlightPageBody } from './details/FlightPageBody'
import { FlightPageHeader } from './details/FlightPageHeader'
import { showStation } from './showStation'
import { useFlightActionSheet } from './useFlightActionSheet'
import { useFlightPage } from './useFlightPage'

/**
 * Resolves to false when the share sheet rejects, so tellCopied gets a value to judge instead of
 * an error.
 */
function shareFlight({ fid }: FlightRecord, title: string) {
  // The server may know the number alone.
  const path = [title, fid].filter(part => part !== undefined).map(encodeURIComponent)
  // Each part is encoded before the join, so a slash inside a number cannot add a path segment.
  // Title "AB 12" with fid "3f" ends in "AB%2012/3f"; without a fid the link ends in "AB%2012",
  // with no trailing slash.
  const link = `${serverSettings.webApi}/data/flights/${path.join('/')}`
  const content = {
    title: 'Tovren Flight Tracking',
    subject: t('shareFlightSubject', { title }),
    message: t('shareFlightMessage', { title, link }),
  }
  // The user may close the sheet without sharing.
  return share.open(content).catch(() => false)
}

/** Everything about one flight, of today or of another day. */
export const FlightPage = withActionSheet(({ route: { params } }: PageProps<'NewFlightPage'>) => {
  const { number, flight, route, isFetching, hasFailed, reload } = useFlightPage(params)
  // The default applies only when the hook gives undefined; the number from useFlightPage then
  // serves for sharing too.
  const { flightNumber = number } = useFlightNumber(flight)
  const tellCopied = useCopiedNotice()
  // What nobody knows has no address.
  const onShare = flight && flightNumber ? () => tellCopied(shareFlight(flight, flightNumber)) : undefined
  const { openActionSheet } = useFlightActionSheet(flight, { onShare })
  // The title prefers the opposite order: number first, and flightNumber when number is missing or
  // empty.
  const title = <SubjectTitle i18nKey="flightPageTop" values={{ flightNumber: number || flightNumber }} />
  return (
    <Page
      title={title}
      actions={[{ action: 'more-options', label: t('more'), icon: MoreVertical, onPress: openActionSheet }]}
    >
      <Page.ScrollView isRefreshing={isFetching}>
        {flight && (
          <Flex gap="$6">
            <FlightPageHeader flight={flight} />
            <FlightPageBody
              flight={flight}
              route={route}
              onRegistrationPress={registration => navigate('AircraftPage', { registration })}
              onStationPress={() => {
                // The reset comes first so that it cannot act on anything showStation opens.
                resetStackNavigation()
                showStation(flight.station)
              }}
            />
          </Flex>
        )}
        {!flight && <NothingToShow isLoading={isFetching} hasFailed={hasFailed} reload={reload} />}
      </Page.ScrollView>
    </Page>
  )
})
