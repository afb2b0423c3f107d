/*
 * Builds the sheet with its three tabs. The card in the store decides whether it is open, and the
 * first opening mounts it. From then on it stays mounted and only isOpen changes, so closing the
 * sheet does not throw away the state of its tabs.
 */
import { type ReactNode, useState } from 'react'
import type { SharedValue } from 'react-native-reanimated'
import { t } from '@/i18n/i18n'
import { MapTabsSheet } from '@/map/MapTabsSheet'
import { useSelector } from '@/store/hooks'
import { Flex } from '@/ui/layout/Flex'
import { BottomSheetScrollView } from '@/ui/sheets/BottomSheetScrollView'
import { Later } from '@/ui/sheets/Later'
import { Tabs } from '@/ui/tabs/Tabs'
import { WeatherContent } from '@/weather/WeatherContent'
import { AircraftOptions } from './AircraftOptions'
import { MapOptions } from './MapOptions'

/** How the map looks: the map itself, weather, and the labels of aircraft. */
export function MapOptionsBottomSheet({ animatedIndex }: { animatedIndex: SharedValue<number> }) {
  const isOpen = useSelector(state => state.mapCards.card === 'mapOptions')
  const [wasOpened, setOpened] = useState(isOpen)
  // State set during render makes React render this component again at once, without waiting for
  // an effect. The check of wasOpened keeps that from looping, and nothing sets it back to false.
  if (isOpen && !wasOpened) setOpened(true)
  // Most visits never open it.
  if (!wasOpened) return null
  return (
    <MapTabsSheet card="mapOptions" title={t('mapOptions')} isOpen={isOpen} animatedIndex={animatedIndex}>
      <Tabs.Tab name="mapOptions" label={t('map')}>
        <TabBody>
          <MapOptions />
        </TabBody>
      </Tabs.Tab>
      <Tabs.Tab name="weather" label={t('weather')}>
        <TabBody>
          <Later>
            <WeatherContent />
          </Later>
        </TabBody>
      </Tabs.Tab>
      <Tabs.Tab name="aircraft" label={t('aircraft')}>
        <TabBody>
          <AircraftOptions />
        </TabBody>
      </Tabs.Tab>
    </MapTabsSheet>
  )
}

/**
 * Each tab scrolls on its own. With "handled", a tap on a switch works while the keyboard is up
 * instead of only closing it.
 */
const TabBody = ({ children }: { children: ReactNode }) => (
  <BottomSheetScrollView grows keyboardShouldPersistTaps="handled">
    <Flex ph="$4" pt="$4" pb="$6">
      {children}
    </Flex>
  </BottomSheetScrollView>
)
