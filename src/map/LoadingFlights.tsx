/*
 * Slides a small pill in from below while a fetch runs and there are no flights to show yet. The
 * flights come from a selector, by default that of the live map, and one shared value drives
 * opacity, stacking and position together. The pill stays mounted when hidden, so it is also taken
 * out of the accessibility tree.
 */
import { useEffect } from 'react'
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated'
import { t } from '@/i18n/i18n'
import { Text } from '@/platform/text'
import { useSelector } from '@/store/hooks'
import type { RootState } from '@/store/state'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { commonStyles } from '@/ui/alwaysLight/styles'
import { isIOSHomeBar } from '@/ui/screen'
import { FLEET_BAR } from './heights'

const PLAYBACK_PANEL = 166

type Flights = (state: RootState) => { data: unknown[]; isFetching: boolean }

const onMap: Flights = state => state.mapMarkers

/** Tells that flights are on their way while the map, or a view with flights of its own, shows none yet. */
export function LoadingFlights({ flights = onMap }: { flights?: Flights }) {
  // Gives a boolean, so new flight data redraws the pill just when the outcome flips.
  const isWanted = useSelector(state => {
    const { data, isFetching } = flights(state)
    return !data.length && isFetching
  })
  const { menuHide, playback, errorHeight } = useSelector(state => state.mapCards)
  // The bar matters for the live map alone, hence the comparison with the default selector itself.
  const fleetBar = useSelector(state => flights === onMap && state.settings.map === 'fleet-tracker')
    ? FLEET_BAR
    : 0

  const shown = useSharedValue(0)
  useEffect(() => {
    // Leaving waits 250 ms. A new fetch within that time replaces the pending animation, and the
    // pill stays without a flicker.
    shown.value = isWanted
      ? withTiming(1, { duration: 100 })
      : withDelay(250, withTiming(0, { duration: 100 }))
  }, [isWanted, shown])
  // At 0 it is invisible, 100 points low and behind; at 0.5 it is half visible and 50 points low.
  const slide = useAnimatedStyle(() => ({
    opacity: shown.value,
    zIndex: shown.value > 0 ? 2 : 0,
    transform: [{ translateY: interpolate(shown.value, [0, 1], [100, 0]) }],
  }))

  // With a home bar, the menu in view, a banner of 94 and playback open, the distance is 94 + 216
  // + 166 = 476.
  const controls = menuHide ? (isIOSHomeBar ? 60 : 20) : isIOSHomeBar ? 216 : 186
  const bottom = errorHeight + controls + fleetBar + (playback.visible ? PLAYBACK_PANEL : 0)
  return (
    <Animated.View style={[styles.row, { bottom }, slide]} aria-hidden={!isWanted}>
      <Animated.View style={styles.pill}>
        <Text style={commonStyles.mediumWhiteText}>{t('loadingFlights')}</Text>
      </Animated.View>
    </Animated.View>
  )
}

const styles = {
  row: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'none' },
  pill: {
    borderRadius: 999,
    paddingVertical: 6,
    paddingHorizontal: 12,
    backgroundColor: fixedPalette.secondaryBlackTransparent,
  },
} as const
