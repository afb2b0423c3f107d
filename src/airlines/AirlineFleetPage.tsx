/*
 * Lists the whole fleet of an airline under a title for each aircraft type. The groups arrive
 * ready from useAirlineInfo and are flattened into one array, because the list takes a single run
 * of rows. The shape of a row then decides its key and how it is drawn.
 */
import { useMemo } from 'react'
import type { PageProps } from '@/core/routeNames'
import { t } from '@/i18n/i18n'
import { NothingToShow } from '@/ui/boxes/NothingToShow'
import { Page } from '@/ui/frames/Page'
import { SubjectTitle } from '@/ui/frames/SubjectTitle'
import { Flex } from '@/ui/layout/Flex'
import { B1 } from '@/ui/text/Type'
import { AirlineFleetItem } from './AirlineFleetItem'
import { type FleetAircraft, type FleetGroup, groupName } from './fleetGroups'
import { useAirlineInfo } from './useAirline'

/**
 * Each group is followed by its own aircraft: groups of 2 and 1 aircraft give 5 rows, a title with
 * two rows and a title with one.
 */
const rowsOf = (groups: FleetGroup[]): (FleetGroup | FleetAircraft)[] =>
  groups.flatMap(group => [group, ...group.fleet])

/**
 * Only a group has a fleet of its own, so this field tells the two apart. An aircraft that gained
 * a field of that name would be drawn as a title.
 */
const isGroup = (row: FleetGroup | FleetAircraft): row is FleetGroup => 'fleet' in row

/** Every aircraft of an airline, by type. */
export function AirlineFleetPage({ route: { params } }: PageProps<'AirlineFleetPage'>) {
  const { icao } = params
  const { fleet = [], isFetching, hasFailed, reload } = useAirlineInfo(icao)
  const rows = useMemo(() => rowsOf(fleet), [fleet])
  return (
    <Page title={<SubjectTitle i18nKey="icaoFleet" values={{ icao }} />}>
      <Page.FlatList
        data={rows}
        keyExtractor={(row, index) => (isGroup(row) ? row.type : (row.registration ?? String(index)))}
        renderItem={({ item }) => (isGroup(item) ? <GroupTitle {...item} /> : <AirlineFleetItem {...item} />)}
        ListEmptyComponent={
          <NothingToShow isLoading={isFetching} hasFailed={hasFailed} reload={reload}>
            {t('noFleetInformationAvailable')}
          </NothingToShow>
        }
        isRefreshing={isFetching}
        disablePullToRefresh
      />
    </Page>
  )
}

const GroupTitle = (group: FleetGroup) => (
  <Flex row justify="space-between" pt="$4">
    <B1 bold heading={2}>
      {groupName(group)}
    </B1>
    <B1 color="stroke.strong">{group.numberOfUnits}</B1>
  </Flex>
)
