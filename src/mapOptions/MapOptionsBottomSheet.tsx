import { type ComponentRef, type ReactNode, useEffect, useRef, useState } from 'react'
import type { SharedValue } from 'react-native-reanimated'
import { t } from '@/i18n/i18n'
import { closeCard } from '@/map/mapCardsSlice'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { Flex } from '@/ui/layout/Flex'
import { isIphoneNotch } from '@/ui/screen'
import { ScrollableBottomSheetScrollView } from '@/ui/sheets/BottomSheetScrollView'
import { Later } from '@/ui/sheets/Later'
import { ScrollableBottomSheet } from '@/ui/sheets/ScrollableBottomSheet'
import { Tabs } from '@/ui/tabs/Tabs'
import { WeatherContent } from '@/weather/WeatherContent'
import { AircraftOptions } from './AircraftOptions'
import { MapOptions } from './MapOptions'

const close = () => dispatch(closeCard('mapOptions'))

/** How the map looks, over its lower half: the map itself, weather, and the labels of aircraft. */
export function MapOptionsBottomSheet({ animatedIndex }: { animatedIndex: SharedValue<number> }) {
  const isOpen = useSelector(state => state.mapCards.card === 'mapOptions')
  const [wasOpened, setOpened] = useState(isOpen)
  const sheet = useRef<ComponentRef<typeof ScrollableBottomSheet>>(null)

  useEffect(() => {
    if (isOpen) setOpened(true)
    if (isOpen) sheet.current?.open()
    else sheet.current?.close()
  }, [isOpen])

  // Most visits never open it.
  if (!wasOpened) return null
  return (
    <ScrollableBottomSheet
      ref={sheet}
      title={t('mapOptions')}
      index={0}
      snapPoints={['50%', isIphoneNotch ? -120 : -80]}
      animatedIndex={animatedIndex}
      onCloseRequest={close}
    >
      <Tabs initialTab="mapOptions" disableSwipe scrollable>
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
      </Tabs>
    </ScrollableBottomSheet>
  )
}

const TabBody = ({ children }: { children: ReactNode }) => (
  <ScrollableBottomSheetScrollView keyboardShouldPersistTaps="handled">
    <Flex ph="$4" pt="$4" pb="$6">
      {children}
    </Flex>
  </ScrollableBottomSheetScrollView>
)
