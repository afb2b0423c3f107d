/*
 * Places the live board of an airport over the map and lets the user pick another airport or close
 * it. Airport and visibility come from the store, while loading and the picker's state come from
 * useLivePanel. The header and the notice for a missing airport both open the picker, and a picked
 * airport goes to load, as does a refresh of the board. A hidden panel stays mounted and slides
 * out of view.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import type { AirportLiveCardProps } from '@/airports/AirportLiveCard'
import { t } from '@/i18n/i18n'
import { selectAirportLive } from '@/map/airportLiveSlice'
import { AirportSearch } from '@/pickers/AirportSearch'
import { covered } from '@/platform/covered'
import { useSelector } from '@/store/hooks'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { hitSlop } from '@/ui/buttons/touchArea'
import { Arrivals, Close } from '@/ui/icons/icons'
import { getDimensions, isIOSHomeBar, isIphoneNotch, isModeSplitView } from '@/ui/screen'
import { closeAirportLive } from './closeAirportLive'
import { LiveBoard } from './LiveBoard'
import { LiveHeader } from './LiveHeader'
import { NoAirport } from './NoAirport'
import { useLivePanel } from './useLivePanel'

const RADIO_BAR = 60 // points that the radio takes from the free part of the map

/** Over the lower half of the map, or over the whole height of its page column. */
export function AirportLivePanel({ fullScreen, mapController }: AirportLiveCardProps) {
  const { airport, isVisible } = useSelector(selectAirportLive)
  const hasRadio = useSelector(state => !!state.settings.vhf)
  const window = getDimensions()
  // A window 800 high with a home bar and the radio gives 400 + 15 + 60 = 475.
  const half = window.height / 2 + (isIOSHomeBar ? 15 : 0) + (hasRadio ? RADIO_BAR : 0)
  const height = fullScreen ? window.height : half
  // Gets the height that is really used, so it must be worked out first.
  const { isLoading, load, isPicking, setPicking } = useLivePanel(mapController, height)
  // Used as a number: the width of the page column. The close button stands 10 points to the right
  // of it in full screen.
  const column = isModeSplitView()
  // Full screen on a phone with a notch leaves 60 points free on the left; the close button adds
  // the same offset.
  const left = fullScreen && isIphoneNotch ? 60 : 0

  // 'box-none' lets touches beside the panel reach the map, and 'none' makes the hidden layer
  // ignore them altogether. The airport search, in contrast, is mounted just while the panel is
  // visible, and an empty pick loads nothing.
  return (
    <>
      <Animated.View
        {...covered(!isVisible)}
        pointerEvents={isVisible ? 'box-none' : 'none'}
        testID="airport-live"
        style={[styles.layer, slide(isVisible, height)]}
      >
        <View style={[styles.panel, { height, left, width: fullScreen ? column : '100%' }]}>
          <LiveHeader airport={airport} onPress={() => setPicking(true)} />
          {airport ? (
            <LiveBoard isLoading={isLoading} onRefresh={() => load(airport)} />
          ) : (
            <NoAirport onPress={() => setPicking(true)} />
          )}
        </View>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('close')}
          hitSlop={hitSlop(CLOSE)}
          onPress={closeAirportLive}
          style={[
            styles.close,
            fullScreen
              ? { left: left + column + 10, bottom: isIOSHomeBar ? 30 : 10 }
              : { right: 10, bottom: height + 7 },
          ]}
        >
          <Close width={15} height={15} color={fixedPalette.white} />
        </Pressable>
      </Animated.View>
      {isVisible && (
        <AirportSearch
          hidePreview
          modalOpen={isPicking}
          onModalOpen={setPicking}
          icon={Arrivals}
          placeholder="airportCapitalized"
          setParentValues={picked => picked && load(picked)}
        />
      )}
    </>
  )
}

/**
 * Side of the round button, from which its radius and touch area follow. It may stand below the
 * component because it is read when that renders, after the module has run.
 */
const CLOSE = 30

/**
 * Over the half map the close button ends 7 + 30 = 37 points above the panel, so moving down by
 * the height alone would leave it in view. The extra 100 takes it 63 points below the edge.
 */
const slide = (isVisible: boolean, height: number) =>
  ({
    opacity: isVisible ? 1 : 0,
    transform: [{ translateY: isVisible ? 0 : height + 100 }],
    transitionProperty: ['opacity', 'transform'],
    transitionDuration: isVisible ? 200 : 150,
    transitionTimingFunction: 'ease-in-out',
  }) as const

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, zIndex: 2 },
  panel: { position: 'absolute', bottom: 0, overflow: 'hidden', backgroundColor: fixedPalette.white },
  close: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    width: CLOSE,
    height: CLOSE,
    borderRadius: CLOSE / 2,
    backgroundColor: fixedPalette.secondaryBlack,
  },
})
