/*
 * Lists the saved presets and lets the user apply or delete each of them. A press converts the
 * stored preset back to filter values and hands them to applyFilter together with the preset's id;
 * that id in the map filter then marks the row as active. With no sets in the store, NoPresets
 * picks what to show instead.
 */
import { convertPresetToFilters } from '@/api/parsers/filterPreset'
import { selectIsSignedIn } from '@/core/userSlice'
import { t } from '@/i18n/i18n'
import { selectMapFilter } from '@/map/mapFiltersSlice'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { EmptyPage } from '@/ui/boxes/EmptyPage'
import { EmptyPlaceholder } from '@/ui/boxes/EmptyPlaceholder'
import { FilterPreset } from '@/ui/icons/icons'
import { Loader } from '@/ui/images/Loader'
import { Flex } from '@/ui/layout/Flex'
import { BottomSheetScrollView } from '@/ui/sheets/BottomSheetScrollView'
import { B3 } from '@/ui/text/Type'
import { applyFilter } from './applyFilter'
import { deleteFilterSet, selectFilterPresets } from './filterPresetsSlice'
import { PresetItem } from './PresetItem'

/** The user's presets: a press filters the map by one. */
export function PresetsTab() {
  // Deleting holds ids, so several rows can show their loaders at once.
  const { sets, error, deleting } = useSelector(selectFilterPresets)
  // The id of the applied preset. It is spread in last on a press, so it wins over a preset value
  // that the conversion might bring along.
  const { preset } = useSelector(selectMapFilter)
  return (
    <BottomSheetScrollView grows>
      {sets.length > 0 ? (
        <Flex gap="$2" p="$4">
          {!!error && (
            <B3 color="status.red" role="alert">
              {error}
            </B3>
          )}
          {sets.map(set => (
            <PresetItem
              key={set.id}
              name={set.name}
              numberOfFilters={set.filters.length}
              active={set.id === preset}
              isDeleting={deleting.includes(set.id)}
              onPress={() => applyFilter({ ...convertPresetToFilters(set.filters), preset: set.id })}
              onRemove={() => dispatch(deleteFilterSet(set))}
            />
          ))}
        </Flex>
      ) : (
        <NoPresets />
      )}
    </BottomSheetScrollView>
  )
}

/**
 * The order of the checks matters: the first that applies decides, and the placeholder for an
 * empty list comes last.
 */
function NoPresets() {
  const { isFetching, isLoading, error } = useSelector(selectFilterPresets)
  const isSignedIn = useSelector(selectIsSignedIn)
  if (!isSignedIn) return <EmptyPage>{t('signInAccessFeature')}</EmptyPage>
  // Has to come before the plain loading check, or the loader would hide the error text.
  if (isLoading && error) return <EmptyPage>{error}</EmptyPage>
  if (isLoading) {
    return (
      <Flex center grow={1}>
        <Loader size="large" />
      </Flex>
    )
  }
  // A request is under way without isLoading. Showing nothing avoids telling the user there are no
  // presets just before some arrive.
  if (isFetching) return null
  return (
    <Flex grow={1} justify="center" p="$4">
      <EmptyPlaceholder
        icon={FilterPreset}
        title={t('noFilterPresetsYet')}
        description={t('noFilterPresetsYetDescription')}
      />
    </Flex>
  )
}
