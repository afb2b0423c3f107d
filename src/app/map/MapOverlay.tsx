import type { ComponentProps } from 'react'
import { WarningLabel } from '@/map/controls/WarningLabel'
import { GlobalNotification } from '@/map/GlobalNotification'
import { setWeatherModal } from '@/map/mapOptionsSlice'
import { SelectRandomFlight } from '@/search/SelectRandomFlight'
import { dispatch } from '@/store/access'
import { ActionSheetProvider } from '@/ui/menus/ActionSheetProvider'
import { WeatherModal } from '@/weather/WeatherModal'
import { MapControls } from './MapControls'
import { MapPart } from './MapPart'

/** All that lies over the map. It comes once the map has its first picture. */
export const MapOverlay = (props: ComponentProps<typeof MapControls>) => (
  <ActionSheetProvider>
    <MapControls {...props} />
    <WarningLabel />
    {props.isMapReady && (
      <>
        <GlobalNotification />
        <MapPart
          subject={state => state.mapOptions.weatherModal}
          close={() => dispatch(setWeatherModal({ open: false }))}
        >
          <WeatherModal />
        </MapPart>
        <MapPart subject={state => state.search.randomSearch}>
          <SelectRandomFlight />
        </MapPart>
      </>
    )}
  </ActionSheetProvider>
)
