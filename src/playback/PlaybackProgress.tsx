import { useEffect, useState } from 'react'
import {
  Easing,
  ReduceMotion,
  useAnimatedReaction,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import type { Playback } from '@/api/playback/playback'
import { getPlaybackRate } from '@/api/playback/playbackClock'
import { t } from '@/i18n/i18n'
import { Slider } from '@/ui/inputs/Slider'
import { Flex } from '@/ui/layout/Flex'
import { shownDate } from './dates/dates'
import { seek } from './playbackSteps'

const ignore = () => {}
const inSeconds = (ms: number | null) => Math.floor((ms ?? 0) / 1000)

/** How far playback has come in its range. The map moves once the thumb is let go. */
export function PlaybackProgress({ playback }: { playback: Playback }) {
  const { playing, dateStart, dateEnd, t: time, start, lastChanged } = playback
  const rate = getPlaybackRate(playback)
  const first = inSeconds(dateStart)
  const span = Math.ceil((dateEnd ?? 0) / 1000) - first
  const run = useSharedValue(0) // percent
  const progress = useSharedValue(0)
  const [isSliding, setSliding] = useState(false)

  // biome-ignore lint/correctness/useExhaustiveDependencies: also where a new start equals the old one.
  useEffect(() => {
    const passed = playing ? rate * (Date.now() - (start ?? 0)) : 0
    const seconds = inSeconds((time ?? 0) + passed) - first
    run.set((seconds / span) * 100)
    if (!playing || isSliding) return
    // It goes on by itself from here to the end.
    const duration = Math.max(0, ((span - seconds) * 1000) / rate)
    run.set(withTiming(100, { duration, easing: Easing.linear, reduceMotion: ReduceMotion.Never }))
  }, [playing, time, start, rate, first, span, isSliding, lastChanged, run])

  // To move the thumb takes time, and parts of a pixel do not show.
  useAnimatedReaction(
    () => Math.round(run.get() * 10) / 10,
    (now, before) => {
      if (now !== before) progress.set(now)
    },
  )

  const timeAt = (percent: number) => Math.round((span * percent) / 100 + first) * 1000
  return (
    <Flex justify="center" style={{ height: 40 }}>
      <Slider
        steps={100}
        progress={progress}
        setValue={ignore}
        onSlideStart={() => setSliding(true)}
        onSlideComplete={value => {
          setSliding(false)
          seek(timeAt(value))
        }}
        bubble={value => shownDate(timeAt(value))}
        accessibilityLabel={t('time')}
      />
    </Flex>
  )
}
