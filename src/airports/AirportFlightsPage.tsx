/*
 * Shows the departures and arrivals of an airport in two tabs, each with a history of its own. One
 * aircraft class, kept in the settings, narrows both. Choosing another in the action sheet changes
 * the setting; the page then renders with new filters and reloads both boards. Pulling to refresh
 * takes the same path through reload.
 */
import { useContext } from 'react'
import { AIRCRAFT_CLASSES } from '@/api/constants/aircraftClasses'
import type { PageProps } from '@/core/routeNames'
import { setAirportFlightsClassFilter } from '@/core/settingsSlice'
import { useDidMountEffect } from '@/core/useDidMountEffect'
import type { BoardType } from '@/history/flightStatus'
import { useHistory } from '@/history/useHistory'
import { capitalize } from '@/i18n/capitalize'
import { type TextKey, t } from '@/i18n/i18n'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { Page } from '@/ui/frames/Page'
import { SubjectTitle } from '@/ui/frames/SubjectTitle'
import { Check, FilterList } from '@/ui/icons/icons'
import { ActionSheetContext, withActionSheet } from '@/ui/menus/ActionSheetProvider'
import { Tabs } from '@/ui/tabs/Tabs'
import { AirportFlightList } from './AirportFlightList'

/** The departures and arrivals of an airport, of all aircraft or of one class. */
export const AirportFlightsPage = withActionSheet(
  ({ route: { params } }: PageProps<'AirportFlightsPage'>) => {
    // Only the ICAO code is required. The title falls back to it when no other code is given, and
    // the page opens at departures.
    const { icao, code = icao, tab = 'departures' } = params
    const { classFilter, chooseClass } = useClassFilter()
    const filters = classFilter ? { class: classFilter } : null
    const departures = useHistory('aporgic', icao, filters)
    const arrivals = useHistory('apdstic', icao, filters)

    // Either of them empties both.
    function reload() {
      departures.reload()
      arrivals.reload()
    }
    // Runs after the render that brought the new class, so reload already belongs to the histories
    // with the new filters. Calling it straight from the sheet would use those of the old class.
    useDidMountEffect(reload, [classFilter])

    // Both boards refresh through the shared reload, while loading earlier or later flights
    // touches only the history of the board itself.
    const board = (name: BoardType, history: typeof departures) => (
      <AirportFlightList
        name={name}
        flights={history.flights}
        showTopLoader={!!history.hasEarlier}
        onTopLoad={history.loadMoreOnTop}
        isTopLoading={history.isFetching}
        showBottomLoader={!!history.hasLater}
        onLoadMore={history.loadMore}
        isLoadingMore={history.isLoadingMore}
        isLoading={history.isLoading}
        hasFailed={history.hasFailed}
        onRefresh={reload}
      />
    )
    const filterIcon = <FilterList width={20} height={20} color={classFilter ? 'primary' : 'text.strong'} />
    return (
      <Page
        title={<SubjectTitle i18nKey="flightNumberFlights" values={{ flightNumber: code }} />}
        actions={[{ action: 'action2', icon: filterIcon, label: t('filterListBy'), onPress: chooseClass }]}
      >
        <Tabs initialTab={tab} lazy>
          <Tabs.Tab name="departures" label={capitalize(t('departures'))}>
            {board('departures', departures)}
          </Tabs.Tab>
          <Tabs.Tab name="arrivals" label={capitalize(t('arrivals'))}>
            {board('arrivals', arrivals)}
          </Tabs.Tab>
        </Tabs>
      </Page>
    )
  },
)

// "Business Jet" has the text "businessJet".
const labelKey = (name: string) => (name.charAt(0).toLowerCase() + name.slice(1).replace(' ', '')) as TextKey

/**
 * The way back to all aircraft comes first, followed by the classes under their codes. Labels stay
 * keys here, as this runs once at import, and are translated when the sheet opens.
 */
const classes = [
  { action: 'all', label: 'all' as TextKey },
  ...Object.entries(AIRCRAFT_CLASSES).map(([action, name]) => ({ action, label: labelKey(name) })),
]

/** The aircraft class that the boards are narrowed to, and the sheet to choose it from. */
function useClassFilter() {
  // Null in the settings means no filter. The sheet needs an action for that too, so it is called
  // 'all' there and turned back into null before it is stored.
  const classFilter = useSelector(state => state.settings.airportFlightsClassFilter)
  const { openActionSheet } = useContext(ActionSheetContext)
  const chosen = classFilter ?? 'all'

  function chooseClass() {
    openActionSheet('multi', {
      title: t('filterListBy'),
      description: t('chooseAircraftClass'),
      actions: classes.map(({ action, label }) => ({
        action,
        label: t(label),
        icon: action === chosen ? <Check width={24} height={24} color="primary" /> : undefined,
      })),
      onAction({ action }) {
        // Closing the sheet or choosing the current class leaves the setting alone, so the boards
        // are not emptied and fetched again for nothing.
        if (action === 'close' || action === chosen) return
        dispatch(setAirportFlightsClassFilter(action === 'all' ? null : action))
      },
    })
  }
  return { classFilter, chooseClass }
}
