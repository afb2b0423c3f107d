import { useContext } from 'react'
import { useLandingAlert } from '@/alerts/useLandingAlert'
import type { FlightRecord } from '@/api/parsers/flightRecord'
import { focusMap, navigate } from '@/core/navigation'
import { useFlightNumber } from '@/core/useUnits'
import { capitalize, capitalizeAllWords } from '@/i18n/capitalize'
import { t } from '@/i18n/i18n'
import { History, InfoAlt, LandingAlert, MapView, Play, Share } from '@/ui/icons/icons'
import { AirlineLogo } from '@/ui/images/AirlineLogo'
import { ActionSheetContext } from '@/ui/menus/ActionSheetProvider'
import type { MenuAction } from '@/ui/menus/menuAction'

interface FlightActionSheetOptions {
  /** Without it the sheet offers no sharing. */
  onShare?(flightNumber: string): void
  /** Told of a choice that leads away from the screen. */
  onAction?(chosen: { action: string; label?: string }): void
  hideLocateOnMap?: boolean
}

/** The menu of what can be done with a flight, opened over the screen that has the nearest action sheets. */
export function useFlightActionSheet(
  flight: FlightRecord | undefined,
  { onShare, onAction, hideLocateOnMap = false }: FlightActionSheetOptions = {},
) {
  const { openActionSheet } = useContext(ActionSheetContext)
  const { flightNumber = t('unknown'), primary } = useFlightNumber(flight)
  const landingAlert = useLandingAlert(flight)

  function actionsOf({ fid, aircraft: { registration }, isBlocked, isFuture, isLive, data }: FlightRecord) {
    const leaving = (entry: Omit<MenuAction, 'onPress'>, leave: () => void): MenuAction => ({
      ...entry,
      onPress() {
        leave()
        onAction?.({ action: entry.action, label: entry.label })
      },
    })
    const hasReplay = !isFuture && fid !== undefined && data.source !== 'SCHE' // known from the schedule only
    return [
      isLive &&
        !isBlocked &&
        !hideLocateOnMap &&
        leaving({ action: 'locateOnMap', label: t('locateOnMap'), icon: MapView }, () =>
          focusMap({ type: 'flight', id: fid }),
        ),
      isLive && {
        action: 'landing-alert',
        label: t('getLandingAlert'),
        icon: LandingAlert,
        onPress: landingAlert.toggle,
      },
      hasReplay &&
        leaving({ action: 'replay', label: capitalizeAllWords(t('flightReplay')), icon: Play }, () =>
          navigate('Replay', { id: fid }),
        ),
      (isLive || hasReplay) && { action: 'divider' },
      onShare && {
        action: 'share',
        label: capitalize(t('share')),
        icon: Share,
        onPress: () => onShare(flightNumber),
      },
      leaving({ action: 'flightHistory', label: t('flightHistory'), icon: History }, () => {
        // Without a number the aircraft stands for its flights, unless it is not told either.
        if (primary || isBlocked || !registration) navigate('FlightHistoryPage', { flightNumber })
        else navigate('AircraftActivityPage', { registration })
      }),
      // The word that a blocked flight has in its place leads nowhere.
      registration &&
        !isBlocked && {
          action: 'aircraftPage',
          label: t('aircraftInformation'),
          icon: InfoAlt,
          onPress: () => navigate('AircraftPage', { registration }),
        },
    ].filter((action): action is MenuAction => !!action)
  }

  return {
    openActionSheet() {
      if (!flight) return
      const { logoUrl } = flight.airline
      openActionSheet('multi', {
        title: flightNumber,
        icon: logoUrl ? <AirlineLogo logoUrl={logoUrl} /> : undefined,
        actions: actionsOf(flight),
      })
    },
  }
}
