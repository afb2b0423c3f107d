import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react'
import type { RouteSegment, TrailPoint } from '@/api/markers/types'
import { getFormattedDate } from '@/playback/dates/dates'
import { ReplayControls } from '@/playback/ReplayControls'
import { useFrames } from '@/playback/useFrames'
import {
  getInterpolatedPosition,
  type Moment,
  makeTrack,
  momentAt,
  progressAt,
  recordedMoment,
} from './track'

const SPEED = 400 // times faster than the flight was
const SEEK_PAUSE = 50 // ms

const noPoints = {}

interface ReplayPlayerProps {
  points?: Record<string, TrailPoint>
  route?: RouteSegment[]
  /** Called for each moment that is to be shown, up to once in a frame. */
  onMoment(moment: Moment): void
}

/** Runs along a recorded track and tells the readings on the way. */
export function ReplayPlayer({ points = noPoints, route, onMoment }: ReplayPlayerProps) {
  const track = useMemo(() => makeTrack(points), [points])
  const [moment, setMoment] = useState<Moment>()
  const [isPlaying, setPlaying] = useState(false)
  const place = useRef({ index: 0, since: 0 }) // the last point passed, and when
  const isEmpty = !track.times.length
  const progress = moment ? progressAt(track, moment.time) : 0

  function show(next: Moment) {
    onMoment(next)
    // A reading that is missing stays as it was last.
    setMoment(last => ({
      ...next,
      altitude: next.altitude || last?.altitude || 0,
      speed: next.speed || last?.speed || 0,
      verticalSpeed: next.verticalSpeed || last?.verticalSpeed || 0,
    }))
  }

  function showStart() {
    place.current.index = 0
    show(recordedMoment(track, 0))
  }
  const begin = useEffectEvent(showStart)
  useEffect(() => {
    if (track.times.length) begin()
  }, [track])

  useFrames(isPlaying, () => {
    const { times } = track
    const { index, since } = place.current
    const time = times[index]! + (Date.now() - since) * SPEED
    if (time <= times[index + 1]!) show(getInterpolatedPosition(track, index, time))
    else if (index + 2 < times.length) {
      place.current = { index: index + 1, since: Date.now() }
      show(getInterpolatedPosition(track, index + 1, times[index + 1]!))
    } else {
      show(getInterpolatedPosition(track, index, times[index + 1]!))
      setPlaying(false)
    }
  })

  function play() {
    if (track.times.length < 2) return
    if (progress === 100) showStart()
    place.current.since = Date.now()
    setPlaying(true)
  }

  const lastSeek = useRef(0)
  const seekTimer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(seekTimer.current), [])
  function seek(value: number) {
    setPlaying(false)
    if (isEmpty) return
    const sought = momentAt(track, value)
    place.current.index = sought.index
    clearTimeout(seekTimer.current)
    seekTimer.current = setTimeout(
      () => {
        lastSeek.current = Date.now()
        show(sought.moment)
      },
      lastSeek.current + SEEK_PAUSE - Date.now(),
    )
  }

  return (
    <ReplayControls
      time={moment ? getFormattedDate(moment.time, 'HH:mm [UTC]') : '--:-- UTC'}
      speed={moment?.speed || undefined}
      verticalSpeed={moment?.verticalSpeed || undefined}
      altitude={moment?.altitude || undefined}
      progress={progress}
      isPlaying={isPlaying}
      onPlay={play}
      onPause={() => setPlaying(false)}
      onProgressChange={seek}
      route={route}
    />
  )
}
