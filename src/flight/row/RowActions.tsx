/*
 * Draws up to three buttons: one that shows the flight on the map or replays it, one that follows
 * it and one that opens its details. Each appears only when the flight or the props allow it. They
 * share one button component, filled in green or merely outlined.
 */
import type { ReactNode } from 'react'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import type { FlightRow } from '@/contract/flightRow'
import { focusMap, navigate } from '@/core/navigation'
import { t } from '@/i18n/i18n'
import { Text } from '@/platform/text'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { commonStyles } from '@/ui/alwaysLight/styles'
import { FlightList } from './icons'

interface RowActionsProps {
  flight: FlightRow
  fleetTracker: boolean
  /**
   * Called by the map and replay button after it has navigated, not by the other two.
   */
  toggleFleet?(): void
  /** Missing for flights that cannot be followed. */
  following?: { isBeingFollowed: boolean; toggle(): void }
  openHistory?(): void
}

/** The buttons of an open flight row. */
export function RowActions({ flight, fleetTracker, toggleFleet, following, openHistory }: RowActionsProps) {
  const { fid, live, pcnt = 0 } = flight

  // A live flight goes to the map, where fleetTracker picks both the map's key and its fleet flag;
  // another one opens the replay by its fid.
  function show() {
    if (live) {
      focusMap({ key: fleetTracker ? 'fleet-tracker' : 'Map', type: 'flight', fleet: fleetTracker, id: fid })
    } else if (fid) navigate('Replay', { id: fid })
    toggleFleet?.()
  }

  // A flight that is not live needs a pcnt of at least 3 for a replay; a missing pcnt counts as 0
  // and hides the button.
  const canShow = live || pcnt > 2
  // With the first and the last button present, the row spreads to its edges: two buttons at their
  // limit of 40% leave 20% between them. Otherwise the buttons are centred.
  return (
    <View style={[styles.buttons, canShow && openHistory && styles.apart]}>
      {canShow && <RowButton onPress={show}>{t(live ? 'seeOnMap' : 'replay')}</RowButton>}
      {following && (
        <RowButton isOutlined={following.isBeingFollowed} onPress={following.toggle}>
          {t(following.isBeingFollowed ? 'following' : 'follow')}
        </RowButton>
      )}
      {openHistory && (
        <RowButton
          isOutlined
          icon={<FlightList size={14} color={fixedPalette.white} />}
          onPress={openHistory}
        >
          {t('seeDetails')}
        </RowButton>
      )}
    </View>
  )
}

interface RowButtonProps {
  children: string
  icon?: ReactNode
  /**
   * Marks the quieter look. The follow button is filled while it invites to follow and outlined
   * once the flight is followed.
   */
  isOutlined?: boolean
  onPress(): void
}

const RowButton = ({ children, icon, isOutlined = false, onPress }: RowButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    onPress={onPress}
    style={[styles.button, !isOutlined && styles.filled]}
  >
    {icon}
    <Text numberOfLines={2} style={[commonStyles.saveButtonText, styles.label]}>
      {children}
    </Text>
  </TouchableOpacity>
)

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  apart: { justifyContent: 'space-between' },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    flex: 1, // three share the row
    maxWidth: '40%',
    minHeight: 40,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderColor: fixedPalette.white,
  },
  label: { flexShrink: 1, paddingHorizontal: 4 },
  filled: { borderColor: fixedPalette.logoGreen, backgroundColor: fixedPalette.logoGreen },
})
