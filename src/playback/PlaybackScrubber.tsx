/*
 * Shows the moment of playback in UTC, worked out anew from the playback clock at each render.
 * While it plays, a frame callback causes those renders and calls reachEnd once the range is over.
 */
import dayjs from 'dayjs'
import { useState } from 'react'
import type { Playback } from '@/api/playback/playback'
import { getPlaybackTimestamp } from '@/api/playback/playbackClock'
import { dateText } from '@/i18n/dateText'
import { B2, B4 } from '@/ui/text/Type'
import { getFormattedDate } from './dates/dates'
import { reachEnd } from './playbackSteps'
import { useFrames } from './useFrames'

const LEGIBLE = 100 // ms; figures that change faster only cost time

/** The clock of the playback. It notices the end of the range, too. */
export function PlaybackScrubber({ playback, user }: { playback: Playback; user: object }) {
  const { playing, dateEnd } = playback
  const time = getPlaybackTimestamp(user, playback)
  const [, setTick] = useState(0)

  useFrames(playing, () => {
    const now = getPlaybackTimestamp(user, playback)
    // React skips a render when the state stays equal: 1,000,020 and 1,000,090 ms both give
    // 10,000, and 1,000,100 gives the next tick. The check below still runs in between.
    setTick(Math.floor(Date.now() / LEGIBLE))
    if (dateEnd && now >= dateEnd) reachEnd()
  })

  return (
    <B2 bold numberOfLines={1} style={{ fontVariant: ['tabular-nums'] }}>
      {`${dateText(dayjs.utc(time), 'MMM D, YYYY')} - ${getFormattedDate(time, 'HH:mm:ss')}`}
      <B4>{'\u00a0\u00a0UTC'}</B4>
    </B2>
  )
}
