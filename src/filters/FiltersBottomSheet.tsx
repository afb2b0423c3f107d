import { type ComponentRef, useEffect, useEffectEvent, useRef, useState } from 'react'
import type { SharedValue } from 'react-native-reanimated'
import { selectUser } from '@/core/userSlice'
import { t } from '@/i18n/i18n'
import { closeCard } from '@/map/mapCardsSlice'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { isIphoneNotch } from '@/ui/screen'
import { ScrollableBottomSheet } from '@/ui/sheets/ScrollableBottomSheet'
import { Tabs } from '@/ui/tabs/Tabs'
import { FiltersTab } from './FiltersTab'
import { getFilterSets } from './filterPresetsSlice'
import { PresetsTab } from './PresetsTab'

interface FiltersBottomSheetProps {
  animatedIndex: SharedValue<number>
}

/** The filters of the map, over its lower half. */
export function FiltersBottomSheet({ animatedIndex }: FiltersBottomSheetProps) {
  const isOpen = useSelector(state => state.mapCards.card === 'filters')
  const [wasOpened, setOpened] = useState(isOpen)
  const sheet = useRef<ComponentRef<typeof ScrollableBottomSheet>>(null)

  useEffect(() => {
    if (isOpen) setOpened(true)
    if (isOpen) sheet.current?.open()
    else sheet.current?.close()
  }, [isOpen])
  usePresets(isOpen)

  // Most visits never open it.
  if (!wasOpened) return null
  return (
    <ScrollableBottomSheet
      ref={sheet}
      title={t('filters')}
      index={0}
      snapPoints={['50%', isIphoneNotch ? -120 : -80]}
      animatedIndex={animatedIndex}
      onCloseRequest={() => dispatch(closeCard('filters'))}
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

/** Asks for the presets once the account has its token, and again after a failure. */
function usePresets(isOpen: boolean) {
  const { token } = useSelector(selectUser)
  const hasFailed = useSelector(state => !!state.filterPresets.error)
  const askAgain = useEffectEvent(() => {
    if (token && hasFailed) dispatch(getFilterSets())
  })
  useEffect(() => {
    if (token) dispatch(getFilterSets())
  }, [token])
  useEffect(() => {
    if (isOpen) askAgain()
  }, [isOpen])
}
