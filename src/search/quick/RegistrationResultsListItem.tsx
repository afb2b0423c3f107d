/*
 * Shows one found aircraft by its registration. A press opens its page; a long press opens a sheet
 * that offers the page, the activity and, for some aircraft, the place on the map. Opening either
 * page also reports the choice for the history, while locating on the map does not.
 */
import { useContext } from 'react'
import type { RegistrationSearchItem } from '@/api/parsers/searchItems'
import { getAircraftLabel } from '@/api/reference/labels'
import { focusMap, navigate } from '@/core/navigation'
import { t } from '@/i18n/i18n'
import { History, InfoAlt, MapView } from '@/ui/icons/icons'
import { AirlineLogo } from '@/ui/images/AirlineLogo'
import { ActionSheetContext } from '@/ui/menus/ActionSheetProvider'
import type { MenuAction } from '@/ui/menus/menuAction'
import { SearchRegistrationItem } from '@/ui/rows/SearchRegistrationItem'
import type { ResultRowProps } from './QuickSearchResultsList'

interface RegistrationResultsListItemProps extends ResultRowProps {
  registration: RegistrationSearchItem
}

export function RegistrationResultsListItem({
  registration: aircraft,
  onAddToHistory,
}: RegistrationResultsListItemProps) {
  const { openActionSheet } = useContext(ActionSheetContext)
  const { registration, airlineLogoUrl, airlineName, fid, identification, isBlocked, isLive, model, type } =
    aircraft

  // Serves both the press and the entry in the sheet, so the two report the same action.
  function openPage() {
    navigate('AircraftPage', { registration })
    onAddToHistory({ action: 'aircraftPage', label: t('aircraftPage') })
  }

  function openActivity() {
    navigate('AircraftActivityPage', { registration })
    onAddToHistory({ action: 'aircraftActivity', label: t('aircraftActivity') })
  }

  function openOptions() {
    // The entry and its divider are kept in one list, so the sheet gets both or neither and does
    // not begin with a stray divider.
    const locating: MenuAction[] = [
      {
        action: 'locateOnMap',
        label: t('locateOnMap'),
        icon: MapView,
        // The map is focused by flight id, not by registration, and the entry is offered just for
        // an aircraft that is live and not blocked.
        onPress: () => focusMap({ type: 'flight', id: fid }),
      },
      { action: 'divider' },
    ]
    // Without a registration the label of the type is the title. A live but blocked aircraft gets
    // the two page entries alone.
    openActionSheet('multi', {
      title: registration || getAircraftLabel({ act: type ?? '', aci: identification, actn: model }),
      icon: airlineLogoUrl ? <AirlineLogo logoUrl={airlineLogoUrl} size="sm" /> : undefined,
      actions: [
        ...(isLive && !isBlocked ? locating : []),
        { action: 'aircraftPage', label: t('aircraftInformation'), icon: InfoAlt, onPress: openPage },
        { action: 'aircraftActivity', label: t('aircraftActivity'), icon: History, onPress: openActivity },
      ],
    })
  }

  return (
    <SearchRegistrationItem
      registration={registration}
      airlineLogoUrl={airlineLogoUrl}
      modelCode={type}
      airline={airlineName}
      aircraftModel={model}
      onPress={openPage}
      onLongPress={openOptions}
    />
  )
}
