import { type ComponentRef, useEffect, useRef } from 'react'
import type { SharedValue } from 'react-native-reanimated'
import { t } from '@/i18n/i18n'
import { closeCard } from '@/map/mapCardsSlice'
import { dispatch } from '@/store/access'
import { isIphoneNotch } from '@/ui/screen'
import { ScrollableBottomSheet } from '@/ui/sheets/ScrollableBottomSheet'
import { Tabs } from '@/ui/tabs/Tabs'
import { FiltersTab } from './FiltersTab'
import { PresetsTab } from './PresetsTab'

export interface FiltersSheetProps {
  isOpen: boolean
  animatedIndex: SharedValue<number>
}

const close = () => dispatch(closeCard('filters'))

export function FiltersSheet({ isOpen, animatedIndex }: FiltersSheetProps) {
  const sheet = useRef<ComponentRef<typeof ScrollableBottomSheet>>(null)
  useEffect(() => {
    if (isOpen) sheet.current?.open()
    else sheet.current?.close()
  }, [isOpen])
  return (
    <ScrollableBottomSheet
      ref={sheet}
      title={t('filters')}
      index={0}
      snapPoints={['50%', isIphoneNotch ? -120 : -80]}
      animatedIndex={animatedIndex}
      onCloseRequest={close}
    >
      <Tabs initialTab="categories" disableSwipe scrollable>
        <Tabs.Tab name="categories" label={t('categories')}>
          <FiltersTab />
        </Tabs.Tab>
        <Tabs.Tab name="userPresets" label={t('userPresets')}>
          <PresetsTab />
        </Tabs.Tab>
      </Tabs>
    </ScrollableBottomSheet>
  )
}
