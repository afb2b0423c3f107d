/*
 * Answers a press on the recentre button by moving the camera to a station, when the map setting
 * is an object, or else to the device's position. For the device a stored flag picks the path:
 * with it the position is fetched at once, without it a question comes first, and a yes sets the
 * flag. The settings are read from the store at the moment of use, while the map and the popups
 * come in from the caller.
 */
import { hasLocationPermission } from '@/core/permissions'
import { setLocationAllowed } from '@/core/settingsSlice'
import { locateUser } from '@/core/userPosition'
import { fetchNearbyAirports } from '@/core/userSlice'
import { distance } from '@/geo/region'
import { t } from '@/i18n/i18n'
import type { MapController } from '@/map/mapController'
import type { PositionError } from '@/platform/capabilities'
import { crashReporter } from '@/platform/crashReporter'
import { dispatch, getState } from '@/store/access'
import type { PopupApi } from '@/ui/popups/usePopup'
import { isIOS } from '@/ui/screen'

const FAR = 50 // nautical miles, from which other airports are near

interface Tools {
  mapController: MapController
  popup: PopupApi
  onCentered(): void
}

/** Moves the map to the device's position. */
async function recenterMap({ mapController, popup, onCentered }: Tools) {
  if (!(await hasLocationPermission())) {
    // The stored flag can outlast the permission itself. Cleared here, it makes the next press ask
    // again.
    if (getState().settings.locationAllowed) dispatch(setLocationAllowed(false))
    return
  }
  try {
    // Taken before the wait, so that the distance is measured from the location stored until now.
    const before = getState().settings.location
    const coords = await locateUser({ maximumAge: 60_000 })
    const isFar = distance(before.lat, before.lng, coords.latitude, coords.longitude) > FAR
    // A latitude of 0 or none counts as no location yet, and the airports are fetched whatever the
    // distance. Otherwise exactly 50 miles is still near.
    if (!before.lat || isFar) dispatch(fetchNearbyAirports())
    mapController('animateCamera', coords)
    onCentered()
  } catch (error) {
    popup.openAlert({
      title: t('couldNotAccessLocation'),
      text: t(`geoLocationError${(error as PositionError | undefined)?.code ?? 2}`),
      buttonText: t('ok'),
    })
    crashReporter.setAttribute('map-error-message', String((error as PositionError | undefined)?.message))
    crashReporter.log('map-error-Geolocation-getCurrentPosition')
  }
}

async function askForLocation(tools: Tools) {
  const { popup } = tools
  if (!(await popup.openLocationDisabledAlert())) return
  // Only a plain false opens the denied alert below: another falsy result ends the attempt without
  // a word.
  const isAllowed = await hasLocationPermission(true)
  if (isAllowed) {
    dispatch(setLocationAllowed(true))
    await recenterMap(tools)
  } else if (isAllowed === false) popup.openPermissionDeniedAlert('location')
}

/** The recentre button: to the station in its mode, else to the user, who is asked first. */
export function mapCenterBtn(tools: Tools) {
  const { map, locationAllowed } = getState().settings
  if (typeof map === 'object') {
    const station = { latitude: map.lat, longitude: map.lng }
    tools.mapController('animateCamera', station, 550, { edgePadding: { top: 140 }, animated: true })
  } else if (locationAllowed) recenterMap(tools)
  else if (isIOS) askForLocation(tools)
  // Android's store wants to be told why before the question.
  else
    tools.popup.openAlert({
      title: t('locationPermission'),
      text: t('locationPermissionTextMapCenter'),
      buttonText: t('ok'),
      onClose: () => setTimeout(() => askForLocation(tools), 100),
    })
}
