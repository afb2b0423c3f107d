import { useState } from 'react'
import { B2, B4 } from '@/ui/text/Type'
import { getFormattedDate } from './dates/dates'
import type { Playback } from './playback'
import { getPlaybackTimestamp } from './playbackClock'
import { reachEnd } from './playbackSteps'
import { useFrames } from './useFrames'

// Out of the clock's way, which is drawn in every frame.
const zone = <B4>{'\u00a0\u00a0UTC'}</B4>
const evenDigits = { fontVariant: ['tabular-nums' as const] }

/** The clock of the playback. It notices the end of the range, too. */
export function PlaybackScrubber({ playback, user }: { playback: Playback; user: object }) {
  const { playing, dateEnd } = playback
  const time = getPlaybackTimestamp(user, playback)
  const [, setSecond] = useState(0)

  useFrames(playing, () => {
    const now = getPlaybackTimestamp(user, playback)
    setSecond(Math.floor(now / 1000))
    if (dateEnd && now >= dateEnd) reachEnd()
  })

  return (
    <B2 bold numberOfLines={1} style={evenDigits}>
      {getFormattedDate(time, 'MMM D, YYYY - HH:mm:ss')}
      {zone}
    </B2>
  )
}
