/*
 * Shows the filter form with two buttons below it, one to save the filter as a preset and one to
 * clear it. Saving only opens CreateFilterPresetModal, which does the work itself, while clearing
 * dispatches resetFilter directly. Whether saving is possible is worked out from three parts of
 * the store.
 */
import { useState } from 'react'
import { filterSetsLimit } from '@/api/constants/limits'
import { hasUserFilters } from '@/api/constants/mapFilter'
import { t } from '@/i18n/i18n'
import { resetFilter } from '@/map/mapFiltersSlice'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import type { RootState } from '@/store/state'
import { Button } from '@/ui/buttons/Button'
import { Flex } from '@/ui/layout/Flex'
import { BottomSheetScrollView } from '@/ui/sheets/BottomSheetScrollView'
import { Later } from '@/ui/sheets/Later'
import { CreateFilterPresetModal } from './CreateFilterPresetModal'
import { Line } from './controls/Line'
import { FiltersForm } from './FiltersForm'

/**
 * Needs a token, room for one more preset and at least one filter set by the user. The comparison
 * is strict: with a limit of 5, four sets still allow saving and five do not. It returns a
 * boolean, so the tab renders again only when the answer flips, not on each change of the filter.
 */
const canSavePreset = ({ user, filterPresets, mapFilters }: RootState) =>
  !!user.data.token && filterPresets.sets.length < filterSetsLimit && hasUserFilters(mapFilters.filters)

/** Filters the map while the user chooses. */
export function FiltersTab() {
  const canSave = useSelector(canSavePreset)
  // Added to the bottom padding so the last buttons can be scrolled clear of the banner: a height
  // of 40 gives 16 + 40 = 56.
  const banner = useSelector(state => state.mapCards.errorHeight)
  const [isSaving, setSaving] = useState(false)
  return (
    <BottomSheetScrollView grows keyboardShouldPersistTaps="handled">
      <Flex ph="$2" pt="$2" pb={16 + banner}>
        <FiltersForm />
        <Later>
          <Line />
          <Flex p="$2">
            {/* Long labels get a row each. */}
            <Flex row wrap gap="$2">
              <Button size="lg" style={{ flexGrow: 1 }} disabled={!canSave} onPress={() => setSaving(true)}>
                {t('savePreset')}
              </Button>
              <Button
                size="lg"
                style={{ flexGrow: 1 }}
                variant="outlined"
                onPress={() => dispatch(resetFilter())}
              >
                {t('clearFilters')}
              </Button>
            </Flex>
          </Flex>
        </Later>
      </Flex>
      <CreateFilterPresetModal open={isSaving} onClose={() => setSaving(false)} />
    </BottomSheetScrollView>
  )
}
