/*
 * Puts the filter form and the saved presets into two tabs of one map sheet. The sheet is bound to
 * the card "filters", the same key by which FiltersBottomSheet decides whether it is open.
 */
import type { SharedValue } from 'react-native-reanimated'
import { t } from '@/i18n/i18n'
import { MapTabsSheet } from '@/map/MapTabsSheet'
import { Tabs } from '@/ui/tabs/Tabs'
import { FiltersTab } from './FiltersTab'
import { PresetsTab } from './PresetsTab'

export interface FiltersSheetProps {
  isOpen: boolean
  /**
   * A Reanimated shared value: it can change without rendering this component again, so pass the
   * object on and don't read its value during render.
   */
  animatedIndex: SharedValue<number>
}

export const FiltersSheet = (props: FiltersSheetProps) => (
  <MapTabsSheet card="filters" title={t('filters')} {...props}>
    <Tabs.Tab name="categories" label={t('categories')}>
      <FiltersTab />
    </Tabs.Tab>
    <Tabs.Tab name="userPresets" label={t('userPresets')}>
      <PresetsTab />
    </Tabs.Tab>
  </MapTabsSheet>
)
