/*
 * Shows the synced stations in a panel over a dimmed backdrop. The owner holds the open state, and
 * the backdrop, the close button and the system's close request all go through the same close
 * function. A press on a row goes to show, which sets that station as the map's target.
 */
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import type { StationInfo } from '@/contract/stations'
import { focusMap } from '@/core/navigation'
import { setMapInit } from '@/core/settingsSlice'
import { t } from '@/i18n/i18n'
import { Modal } from '@/platform/modal'
import { ScrollView } from '@/platform/scroll'
import { dispatch, getState } from '@/store/access'
import { CloseButton } from '@/ui/alwaysLight/components/CloseButton'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { Flex } from '@/ui/layout/Flex'
import { ContextualMenuBackdrop } from '@/ui/menus/ContextualMenuBackdrop'
import { T3 } from '@/ui/text/Type'
import { StationLabel } from './StationLabel'

interface StationsModalProps {
  mlat: NonNullable<StationInfo['mlat']>
  open: boolean
  setModalOpen(open: boolean): void
}

/** The stations that locate aircraft together with the shown one. A press on one of them shows that one. */
export function StationsModal({ mlat, open, setModalOpen }: StationsModalProps) {
  const close = () => setModalOpen(false)
  function show(sn: string) {
    // The state is read at the moment of the press, so the modal need not render again when the
    // focus changes. With splitViewFocus set, the map is not brought to the front.
    if (!getState().mapCards.splitViewFocus) focusMap()
    // The target has nothing but the serial. Place, rank and ranges of the new station are not
    // passed on from this list.
    dispatch(setMapInit({ map: { sn } }))
  }
  // An empty list keeps the modal hidden even while open is true. The layer that centres the panel
  // covers the whole screen, and box-none lets presses beside the panel through to the backdrop,
  // which closes the modal.
  return (
    <Modal
      transparent
      animationType="fade"
      aria-label={t('mlatStationsSynced')}
      visible={open && mlat.length > 0}
      onRequestClose={close}
    >
      <ContextualMenuBackdrop onPress={close} style={styles.backdrop} />
      <Flex absoluteFill center pointerEvents="box-none">
        <View style={styles.panel}>
          <Flex row align="center" justify="space-between" pv="$3" pl="$4" style={styles.bar}>
            <T3 role="heading" color="light" numberOfLines={1} style={{ flexShrink: 1 }}>
              {t('mlatStationsSynced')}
            </T3>
            <CloseButton color={fixedPalette.white} onPress={close} />
          </Flex>
          <ScrollView>
            {mlat.map(station => (
              <StationLabel key={station.SN} data={station} onPress={() => show(station.SN)} />
            ))}
          </ScrollView>
        </View>
      </Flex>
    </Modal>
  )
}

/**
 * The panel is 400 wide at most and leaves 50 free on each side of a narrow screen: 360 gives 260.
 * It grows with its rows up to half the screen's height, and the ScrollView takes the rest.
 */
const styles = StyleSheet.create((theme, { screen }) => ({
  backdrop: { backgroundColor: '#00000099' },
  panel: {
    width: Math.min(screen.width - 100, 400),
    maxHeight: screen.height / 2,
    overflow: 'hidden',
    borderRadius: theme.radius.box,
    backgroundColor: theme.colors.background,
  },
  bar: { backgroundColor: fixedPalette.secondaryBlack },
}))
