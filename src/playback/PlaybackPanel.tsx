/*
 * Puts the playback controls on the map while the store says playback is visible, and hides or
 * returns the map's own controls when that changes. The inner Panel takes the playback state from
 * the store and passes it down to the clock, the progress slider and the date picker. Presses go
 * the other way, through the functions of playbackSteps, so the panel itself keeps only whether
 * the date picker is open and when it was opened.
 */
import { useContext, useEffect, useRef, useState } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { getUserMinPlayback, PLAYBACK_RATES } from '@/api/playback/playbackClock'
import { t } from '@/i18n/i18n'
import { hideControls, returnControls } from '@/map/controlsVisibility'
import { selectPlayback } from '@/map/mapCardsSlice'
import { getState } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { IconButton } from '@/ui/buttons/IconButton'
import { TopBarButton } from '@/ui/buttons/TopBarButton'
import { lazyPart } from '@/ui/frames/lazyPart'
import {
  Calendar,
  Close,
  Loop,
  Pause,
  Play,
  Restart,
  Speed1x,
  Speed25x,
  Speed50x,
  Speed75x,
  Speed100x,
} from '@/ui/icons/icons'
import { Flex } from '@/ui/layout/Flex'
import { ActionSheetContext } from '@/ui/menus/ActionSheetProvider'
import { useBack } from '@/ui/useBack'
import { PlaybackCard } from './PlaybackCard'
import { PlaybackProgress } from './PlaybackProgress'
import { PlaybackScrubber } from './PlaybackScrubber'
import { closePlayback, playOrPause, restart, setRate, showRange, toggleLoop } from './playbackSteps'

const DatePicker = lazyPart(async () => (await import('./dates/DatePicker')).DatePicker)
/**
 * Goes by the same index as PLAYBACK_RATES: playback.rate is such an index, not a speed. A rate
 * that is added or moved needs its icon at the same place here.
 */
const speedIcons = [Speed1x, Speed25x, Speed50x, Speed75x, Speed100x]
/**
 * Compared with the rate itself, not its index. It marks one entry of the menu and sets no speed.
 */
const DEFAULT_RATE = 50
/**
 * 70 minutes, or 4,200,000 ms: the picker starts this long before its opening when playback has no
 * start yet.
 */
const FIRST_RANGE = 70 * 60_000 // ms

/** The controls of the playback of past traffic. They take the place of the map's other controls. */
export function PlaybackPanel() {
  const isVisible = useSelector(state => selectPlayback(state).visible)
  // Starts with the present visibility, so mounting calls neither hideControls nor returnControls;
  // they run on later changes alone.
  const wasVisible = useRef(isVisible)
  useEffect(() => {
    // The map may start without its controls, such as for a station.
    if (wasVisible.current === isVisible) return
    wasVisible.current = isVisible
    if (isVisible) hideControls()
    else returnControls()
  }, [isVisible])
  return isVisible && <Panel />
}

function Panel() {
  const playback = useSelector(selectPlayback)
  const user = useSelector(state => state.user.data)
  const { openActionSheet } = useContext(ActionSheetContext)
  // Held in state so that the picker's limits stand still while the panel renders again during
  // playback.
  const [openedAt, setOpenedAt] = useState(() => Date.now()) // the date picker
  const [showDate, setShowDate] = useState(false)
  // The airport is read at the moment of the press, so the panel need not render whenever it
  // changes.
  useBack(true, () => {
    if (getState().mapCards.airport) return false // its card lies above the panel and closes first
    closePlayback()
  })

  // The new time must come with the opening: the form in the picker takes its limits once, when it
  // mounts, and would otherwise keep those of an earlier moment.
  function openDates() {
    setOpenedAt(Date.now())
    setShowDate(true)
  }

  // Each action takes its index before the list is reversed, so the last rate stands on top and
  // still sets its own index.
  const openSpeeds = () =>
    openActionSheet('multi', {
      title: t('playbackSpeed'),
      actions: PLAYBACK_RATES.map((rate, index) => ({
        action: `${rate}x`,
        label: rate === DEFAULT_RATE ? `${rate}x (${t('default')})` : `${rate}x`,
        icon: speedIcons[index],
        onPress: () => setRate(index),
      })).reverse(),
    })

  return (
    <PlaybackCard testID="playback">
      <Flex row align="center" justify="space-between">
        <PlaybackScrubber playback={playback} user={user} />
        <TopBarButton size="sm" icon={Close} accessibilityLabel={t('close')} onPress={closePlayback} />
      </Flex>
      <Flex row align="center" justify="space-between" style={styles.buttons}>
        <IconButton {...button} icon={Calendar} accessibilityLabel={t('date')} onPress={openDates} />
        <Flex row align="center" gap="$2">
          <IconButton {...button} icon={Restart} accessibilityLabel={t('restart')} onPress={restart} />
          <IconButton
            {...button}
            iconSize={40}
            icon={playback.playing ? Pause : Play}
            accessibilityLabel={t(playback.playing ? 'pause' : 'play')}
            onPress={playOrPause}
          />
          <IconButton {...button} icon={Loop} accessibilityLabel={t('loop')} onPress={toggleLoop} />
        </Flex>
        <IconButton
          {...button}
          icon={speedIcons[playback.rate]}
          accessibilityLabel={t('playbackSpeed')}
          onPress={openSpeeds}
        />
      </Flex>
      <PlaybackProgress playback={playback} />
      <DatePicker
        showDate={showDate}
        closeModal={() => setShowDate(false)}
        dateStart={playback.dateStart ?? openedAt - FIRST_RANGE}
        dateEnd={playback.dateEnd ?? openedAt}
        earliest={openedAt - getUserMinPlayback(user)}
        latest={openedAt}
        onChange={(start, end) => {
          setShowDate(false)
          showRange(start, end)
        }}
      />
    </PlaybackCard>
  )
}

const button = { size: 40, withBackgroundColor: false }

// The outer icons, not their touch areas, end where the slider does.
const styles = StyleSheet.create(theme => ({ buttons: { marginHorizontal: -theme.spacing.$2 } }))
