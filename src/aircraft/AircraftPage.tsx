/*
 * Shows the page of one aircraft, found by the registration in the route. The hook useAircraftPage
 * supplies the record and the state of its request, from which the page picks its content, its
 * loading skeleton or a notice. The body splits the record between the information, activity and
 * registry sections and decides where their presses lead. The bookmark star is built from the same
 * record.
 */
import type { FlightRecord } from '@/api/parsers/flightRecord'
import { useBookmarkStar } from '@/bookmarks/useBookmarkStar'
import { focusMap, navigate } from '@/core/navigation'
import type { PageProps } from '@/core/routeNames'
import { NothingToShow } from '@/ui/boxes/NothingToShow'
import { Page } from '@/ui/frames/Page'
import { SubjectTitle } from '@/ui/frames/SubjectTitle'
import { Flex } from '@/ui/layout/Flex'
import { AircraftActivity } from './AircraftActivity'
import { AircraftDetails } from './AircraftDetails'
import { AircraftInformation } from './AircraftInformation'
import { AircraftPageSkeleton } from './AircraftPageSkeleton'
import { useAircraftPage } from './useAircraftPage'

/** Everything about one aircraft. */
export function AircraftPage({ route: { params } }: PageProps<'AircraftPage'>) {
  const { registration, fid } = params
  // A record that is already there stays visible during a new fetch, and only the refresh sign
  // shows. Without one, isFetching brings up the skeleton, and NothingToShow is told whether the
  // page is loading or has failed.
  const { flight, isFetching, hasFailed, reload } = useAircraftPage(registration, fid)
  const star = useBookmarkStar(bookmarkOf(registration, flight))
  const title = <SubjectTitle i18nKey="aircraftPageTop" values={{ register: registration }} />
  return (
    <Page title={title} actions={[star]}>
      <Page.ScrollView isRefreshing={!!flight && isFetching}>
        {flight && <AircraftBody registration={registration} flight={flight} />}
        {!flight && isFetching && <AircraftPageSkeleton />}
        {!flight && <NothingToShow isLoading={isFetching} hasFailed={hasFailed} reload={reload} />}
      </Page.ScrollView>
    </Page>
  )
}

function bookmarkOf(asked: string, flight: FlightRecord | undefined) {
  // Before the record arrives these are all undefined, so the bookmark has no name and its
  // fullInfo is empty.
  const { registration, type, model } = flight?.aircraft ?? {}
  const acr = flight?.isBlocked ? asked : registration // a blocked one has a word in its place
  return {
    type: 'registration' as const,
    data: [acr],
    fullInfo: acr ? { acr, act: type, acd: model } : {},
  }
}

function AircraftBody({ registration, flight }: { registration: string; flight: FlightRecord }) {
  const { aircraft, airline, lastFlight, fid, isBlocked, isLive, modeS } = flight

  function openAirline() {
    // The airline's page is asked for by its icao code, so a name alone opens nothing.
    if (airline.icao) navigate('NewAirlinePage', { icao: airline.icao, name: airline.name })
  }
  function openLastFlight() {
    // AircraftActivity offers this press only when one of the two codes is there, so flightNumber
    // is never empty.
    const { icao, iata } = lastFlight.flightNumber
    navigate('NewFlightPage', { flightNumber: icao || iata, fid: lastFlight.fid })
  }
  // The registry section depends on the registration in the route, not the one in the record:
  // N779XY and n779xy get it, CS-TNX does not. For a blocked aircraft the registration is withheld
  // from the information section, which then shows its placeholder.
  return (
    <Flex gap="$8">
      <AircraftInformation
        type="aircraftPage"
        airlineName={airline.name}
        isAirlinePrivate={airline.isPrivate}
        onAirlinePress={openAirline}
        model={aircraft.model}
        registration={isBlocked ? undefined : aircraft.registration}
        country={aircraft.country}
        modeS={modeS}
        serialNumber={aircraft.serialNumber}
        age={aircraft.age}
        pictures={aircraft.pictures}
        seatMap={aircraft.seatMap}
      />
      <AircraftActivity
        isLive={isLive}
        lastActivity={aircraft.lastActivity}
        lastActivityLive={aircraft.lastActivityLive}
        lastActivityLocation={aircraft.lastActivityLocation}
        lastFlight={lastFlight}
        onLocateOnMap={() => focusMap({ type: 'flight', id: fid })}
        onLastFlightPress={openLastFlight}
        onSeeAircraftActivity={() => navigate('AircraftActivityPage', { registration })}
      />
      {/^n/i.test(registration) && <AircraftDetails {...aircraft.details} />}
    </Flex>
  )
}
