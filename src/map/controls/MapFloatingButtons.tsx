/*
 * Draws three buttons in a column, for recentring, filters and map options, with room for a tip to
 * each beside them. Recentring is left to the caller, who also tells whether the map is centred on
 * the user, while the other two open a card through the store.
 */
import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { isFiltersApplied } from '@/api/parsers/filterPreset'
import { logClick } from '@/core/analytics/logClick'
import { t } from '@/i18n/i18n'
import { openCard } from '@/map/mapCardsSlice'
import { Tip } from '@/map/tips/Tip'
import { TipArea } from '@/map/tips/TipArea'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { FloatingButton, FloatingButtons } from '@/ui/buttons/FloatingButtons'
import { FilterSolid, LocationOn, MapSolid } from '@/ui/icons/icons'

function openFilters() {
  logClick('filters_clicked')
  dispatch(openCard('filters'))
}

interface MapFloatingButtonsProps {
  mapCenterBtn(): void
  /**
   * Only lights up the first button: a press calls mapCenterBtn either way.
   */
  isCenteredToUserLocation: boolean
}

/** The buttons at the map's side, with the tips that explain them at the first start. */
export function MapFloatingButtons({ mapCenterBtn, isCenteredToUserLocation }: MapFloatingButtonsProps) {
  const filters = useSelector(state => state.mapFilters.filters)
  const enabled = useSelector(state => state.mapFilters.enabled)
  // Worked out again only when the filters object changes. The highlight needs the switch as well:
  // filters that are set but not enabled leave the button plain.
  const isFiltered = useMemo(() => isFiltersApplied(filters), [filters])
  return (
    <View pointerEvents="box-none" style={styles.row}>
      <TipArea height={190}>
        <Tip id="recenterMap" bottom={100} text={t('recenterMapTip')} position="left" />
        <Tip id="filtersButton" bottom={60} text={t('filtersTip')} position="left" />
        <Tip id="mapSettings" bottom={20} text={t('mapSettingsTip')} position="left" />
      </TipArea>
      <FloatingButtons>
        <FloatingButton
          icon={LocationOn}
          label={t('center')}
          highlighted={isCenteredToUserLocation}
          onPress={mapCenterBtn}
          testID="center-button"
        />
        <FloatingButton
          icon={FilterSolid}
          label={t('filters')}
          highlighted={isFiltered && enabled}
          onPress={openFilters}
        />
        <FloatingButton
          icon={MapSolid}
          label={t('mapOptions')}
          onPress={() => dispatch(openCard('mapOptions'))}
        />
      </FloatingButtons>
    </View>
  )
}

/**
 * Both columns end at the same lower edge. The tips' bottom values of 100, 60 and 20 go with the
 * buttons from top to bottom, so a button added or moved needs them changed too.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'flex-end' } })
