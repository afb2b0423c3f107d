import { useState } from 'react'
import { filterSetsLimit } from '@/api/constants/limits'
import { hasUserFilters, type MapFilter } from '@/api/constants/mapFilter'
import { analyticsLogEvent } from '@/core/analyticsParamsSlice'
import { selectUser } from '@/core/userSlice'
import { t } from '@/i18n/i18n'
import { resetFilter, selectMapFilter } from '@/map/mapFiltersSlice'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { Button } from '@/ui/buttons/Button'
import { Flex } from '@/ui/layout/Flex'
import { Grid } from '@/ui/layout/Grid'
import { ScrollableBottomSheetScrollView } from '@/ui/sheets/BottomSheetScrollView'
import { Later } from '@/ui/sheets/Later'
import { applyFilter } from './applyFilter'
import { CreateFilterPresetModal } from './CreateFilterPresetModal'
import { Line } from './controls/Line'
import { FiltersForm } from './FiltersForm'

function change(changes: Partial<MapFilter>, filter_type: string, value: unknown) {
  applyFilter(changes)
  dispatch(analyticsLogEvent('filter_applied', { filter_type, filter_value: JSON.stringify(value) }))
}

/** Filters the map while the user chooses. */
export function FiltersTab() {
  const filters = useSelector(selectMapFilter)
  const units = useSelector(state => state.settings.units)
  const { token, isDebug } = useSelector(selectUser)
  const presets = useSelector(state => state.filterPresets.sets.length)
  const banner = useSelector(state => state.mapCards.errorHeight)
  const [isSaving, setSaving] = useState(false)
  const canSave = !!token && presets < filterSetsLimit && hasUserFilters(filters)
  return (
    <ScrollableBottomSheetScrollView keyboardShouldPersistTaps="handled">
      <Flex ph="$2" pt="$2" pb={16 + banner}>
        <FiltersForm filters={filters} units={units} isAdmin={!!isDebug} onChange={change} />
        <Later>
          <Line />
          <Flex p="$2">
            <Grid.Row>
              <Button size="lg" disabled={!canSave} onPress={() => setSaving(true)}>
                {t('savePreset')}
              </Button>
              <Button size="lg" variant="outlined" onPress={() => dispatch(resetFilter())}>
                {t('clearFilters')}
              </Button>
            </Grid.Row>
          </Flex>
        </Later>
      </Flex>
      <CreateFilterPresetModal filters={filters} open={isSaving} onClose={() => setSaving(false)} />
    </ScrollableBottomSheetScrollView>
  )
}
