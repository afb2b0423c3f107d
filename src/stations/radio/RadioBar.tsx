/*
 * Plays the chosen air-band radio and shows its controls over the map. The pause lives in the
 * store, while useStream keeps failures, holds by the system and the number of the stream beside
 * it. RadioBar gives these to AudioStream and the play button, and the stream reports errors and
 * holds back to the hook. Each new selection also moves the map when needed and hides the map's
 * controls.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { serverSettings } from '@/api/settings'
import { setVHF, toggleVHFPause, type VhfSelection } from '@/core/settingsSlice'
import { type TextKey, t } from '@/i18n/i18n'
import { connectionProblem } from '@/loading/connection'
import { hideControls, returnControls } from '@/map/controlsVisibility'
import { hasMapCard } from '@/map/mapCardsSlice'
import { AudioStream } from '@/platform/audio'
import type { LatLng } from '@/platform/capabilities'
import { dispatch, getState } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { IconButton } from '@/ui/buttons/IconButton'
import { SpeakerOff, SpeakerOn } from '@/ui/icons/icons'
import { Flag } from '@/ui/images/Flag'
import { Flex } from '@/ui/layout/Flex'
import { getDimensions, isIphoneNotch, isModeSplitView } from '@/ui/screen'
import { B3, T3 } from '@/ui/text/Type'
import { Marquee } from './Marquee'

interface RadioBarProps {
  radio: VhfSelection
  /** The sound comes from this one. */
  isPlayer: boolean
  goToMap(position: LatLng): void
}

function close() {
  // In this order: the map shows no controls while a radio plays.
  dispatch(setVHF(false))
  returnControls()
}

/** Plays the chosen radio, and stops it when it fails: then the press that plays it tries again. */
function useStream(radio: VhfSelection) {
  const isPaused = useSelector(state => state.settings.vhfPaused)
  // The failure carries its radio, so choosing another one drops the notice without a reset.
  const [failure, setFailure] = useState<{ radio: VhfSelection; problem: TextKey }>()
  const [held, setHeld] = useState<VhfSelection>() // silenced by the system
  const [turn, setTurn] = useState(0) // each begins a stream of its own, with what is on the air by then
  // Compared by identity: a new selection is not held, even if it names the same receiver.
  const isHeld = held === radio

  async function onError() {
    // The action toggles, so it must not be sent when the radio is paused already. The store is
    // read afresh because the render that made this function may be out of date. The pause comes
    // before the wait, so the stream stops while the reason is still being looked up.
    if (!getState().settings.vhfPaused) dispatch(toggleVHFPause())
    setFailure({ radio, problem: await connectionProblem() })
  }
  function toggle() {
    setFailure(undefined)
    setHeld(undefined)
    // A held radio is silent though the store does not call it paused, so toggling would pause it.
    // A new turn starts a fresh stream instead. In the other cases the press flips the pause, and
    // a radio both held and paused plays again, since the hold was cleared above.
    if (isHeld && !isPaused) setTurn(turn + 1)
    else dispatch(toggleVHFPause())
  }
  return {
    isPaused,
    isSilent: isPaused || isHeld,
    problem: failure?.radio === radio ? failure.problem : undefined,
    turn,
    onError,
    // Remembers which radio was held, so that the hold ends by itself with the next selection.
    onHold: (isNowHeld: boolean) => setHeld(isNowHeld ? radio : undefined),
    toggle,
  }
}

/** The radio's controls at the top of the map, beside the cards in its column. */
export function RadioBar({ radio, isPlayer, goToMap }: RadioBarProps) {
  const [serial, facility, position, country] = radio
  const { isPaused, isSilent, problem, turn, onError, onHold, toggle } = useStream(radio)
  const isRouteView = useSelector(state => state.mapCards.seeRoute)
  // Anything that takes the card column counts: a map card, the live airport view, or a map
  // setting other than live.
  const hasCard = useSelector(
    ({ airportLive, mapCards, settings }) =>
      hasMapCard(mapCards) || airportLive.isVisible || settings.map !== 'live',
  )
  const text = facility || serial

  // An effect event sees the latest serial, position and goToMap, while the effect below depends
  // on the radio alone. With goToMap as a dependency, a new function from the parent could move
  // the map again.
  const show = useEffectEvent(() => {
    // The map goes to a station that it shows by itself.
    if (getState().station.data.sn !== serial) goToMap(position as LatLng)
    hideControls()
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: also when the same radio is chosen again.
  useEffect(() => show(), [radio])

  // The stream stands outside the route view condition, so the sound goes on while the bar is
  // hidden. The turn as its key replaces the stream when the number changes. The marquee is keyed
  // by its text, so a new text is measured from the start.
  return (
    <>
      {isPlayer && (
        <AudioStream
          key={turn}
          source={{ uri: `${serverSettings.radio}/${encodeURIComponent(serial)}` }}
          paused={isPaused}
          title={text}
          onError={onError}
          onHold={onHold}
        />
      )}
      {!isRouteView && (
        <View pointerEvents="box-none" style={styles.place(hasCard ? isModeSplitView() : 0)}>
          <Flex row align="center" gap="$2" style={styles.bar(getDimensions().width - isModeSplitView())}>
            <IconButton
              accessibilityLabel={t(isSilent ? 'play' : 'pause')}
              icon={isSilent ? SpeakerOff : SpeakerOn}
              size={40}
              iconSize={28}
              withBackgroundColor={false}
              onPress={toggle}
            />
            <Flex flex={1}>
              <Flex row align="center" gap="$2">
                <Flag countryCode={country} size="sm" />
                <T3 code numberOfLines={1} style={{ flex: 1 }}>
                  {serial}
                </T3>
                <IconButton
                  accessibilityLabel={t('close')}
                  size={40}
                  withBackgroundColor={false}
                  onPress={close}
                  style={{ marginVertical: -8 }}
                />
              </Flex>
              {problem ? (
                <B3 role="alert">{t(problem)}</B3>
              ) : (
                <Marquee key={text} paused={isSilent}>
                  {text}
                </Marquee>
              )}
            </Flex>
          </Flex>
        </View>
      )}
    </>
  )
}

const styles = StyleSheet.create(({ colors, radius, shadows, spacing }) => ({
  // The left edge is the value of isModeSplitView() beside a card and 0 otherwise, and the bar is
  // centred in what remains.
  place: (left: number) => ({
    position: 'absolute',
    zIndex: 3,
    top: isIphoneNotch ? 60 : 24,
    left,
    right: 0,
    alignItems: 'center',
    paddingHorizontal: spacing.$4,
  }),
  // The card column is taken off whether or not a card is open, so the bar keeps its width and
  // only its centre moves. On a screen 1000 wide with a column of 400, the limit is 600 less the
  // padding on both sides.
  bar: (freeWidth: number) => ({
    width: '100%',
    maxWidth: freeWidth - 2 * spacing.$4,
    padding: spacing.$2,
    borderRadius: radius.card,
    backgroundColor: colors.background,
    ...shadows.$10,
  }),
}))
