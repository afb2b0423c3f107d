/*
 * Moves a replay in two ways: frames push it on while it plays, and the slider sets it when it is
 * sought. Both end in `show`, which passes the moment to the parent and keeps the readings for the
 * controls. `place` is the anchor they share: frames compute the time from its recorded point and
 * the clock time stored with it, while a seek only changes the point. The thumb is a shared value,
 * so moving it needs no render.
 */
import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react'
import { useSharedValue } from 'react-native-reanimated'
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

/**
 * Two hours of flight, 7200 seconds, take no less than 18 seconds to play.
 */
const SPEED = 400 // times faster than the flight was
const SEEK_PAUSE = 50 // ms

/**
 * One object for all renders. A default written in place would be new each time, and the track
 * would be made again and started over.
 */
const noPoints = {}

interface ReplayPlayerProps {
  points?: Record<string, TrailPoint>
  route?: RouteSegment[]
  /** Called for each moment that is to be shown, up to once in a frame. */
  onMoment(moment: Moment): void
}

const minuteOf = ({ time }: Moment) => Math.floor(time / 60_000)

/**
 * Compares what the controls print. Times of 60_000 and 119_999 fall in the same minute and read
 * the same, 119_999 and 120_000 do not.
 */
const readsSame = (a: Moment, b: Moment) =>
  minuteOf(a) === minuteOf(b) &&
  a.altitude === b.altitude &&
  a.speed === b.speed &&
  a.verticalSpeed === b.verticalSpeed

/** Runs along a recorded track and tells the readings on the way. */
export function ReplayPlayer({ points = noPoints, route, onMoment }: ReplayPlayerProps) {
  const track = useMemo(() => makeTrack(points), [points])
  const last = track.times.length - 1
  const [isPlaying, setPlaying] = useState(false)
  const [readings, setReadings] = useState<Moment>()
  const current = useRef<Moment>(undefined)
  const thumb = useSharedValue(0)
  const place = useRef({ index: 0, since: 0 }) // the last point passed, and when

  function show(moment: Moment) {
    onMoment(moment)
    // `recordedMoment` gives 0 for a missing altitude or speed, hence `||` below. A vertical speed
    // of 0 is a reading and passes `??`.
    const before = current.current
    // A reading that is missing stays as it was last.
    const next = {
      ...moment,
      altitude: moment.altitude || before?.altitude || 0,
      speed: moment.speed || before?.speed || 0,
      verticalSpeed: moment.verticalSpeed ?? before?.verticalSpeed,
    }
    current.current = next
    // The texts change seldom, and drawing them in every frame would take longer than all the rest.
    if (!readings || !readsSame(readings, next)) setReadings(next)
  }

  // `seek` calls `show` alone, so the thumb is not set from here during a seek.
  function run(moment: Moment) {
    show(moment)
    thumb.set(Math.round(progressAt(track, moment.time) * 10) / 10) // parts of a pixel do not show
  }

  // Needs a track with at least one point, which both callers check first.
  function showStart() {
    place.current.index = 0
    run(recordedMoment(track, 0))
  }
  // Reads the latest `onMoment` without being a dependency, so a new callback does not send the
  // replay back to its start.
  const begin = useEffectEvent(showStart)
  useEffect(() => {
    if (track.times.length) begin()
  }, [track])

  useFrames(isPlaying, () => {
    const { times } = track
    const { index, since } = place.current
    // With a point at 1000 passed 50 ms ago, the time is 1000 + 50 * 400 = 21_000.
    const time = times[index]! + (Date.now() - since) * SPEED
    if (time <= times[index + 1]!) run(getInterpolatedPosition(track, index, time))
    else if (index + 1 < last) {
      // A frame passes one point at most and goes on from that point's exact time.
      place.current = { index: index + 1, since: Date.now() }
      run(getInterpolatedPosition(track, index + 1, times[index + 1]!))
    } else {
      // The index stays one before the last, because the interpolation reads the point after it.
      run(getInterpolatedPosition(track, index, times[last]!))
      setPlaying(false)
    }
  })

  function play() {
    if (last < 1) return
    if (current.current?.time === track.times[last]) showStart()
    // The clock starts again at the point in `place`, so the time spent paused does not count.
    place.current.since = Date.now()
    setPlaying(true)
  }

  const lastSeek = useRef(0)
  const seekTimer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(seekTimer.current), [])
  function seek(value: number) {
    setPlaying(false)
    if (last < 0) return
    const sought = momentAt(track, value)
    place.current.index = sought.index
    clearTimeout(seekTimer.current)
    // Shows at most one sought moment in 50 ms. If the last was shown 20 ms ago this waits 30 ms,
    // and a newer value replaces the one that waits.
    seekTimer.current = setTimeout(
      () => {
        lastSeek.current = Date.now()
        show(sought.moment)
      },
      Math.max(0, lastSeek.current + SEEK_PAUSE - Date.now()),
    )
  }

  return (
    <ReplayControls
      time={readings ? getFormattedDate(readings.time, 'HH:mm [UTC]') : '--:-- UTC'}
      speed={readings?.speed || undefined}
      verticalSpeed={readings?.verticalSpeed}
      altitude={readings?.altitude || undefined}
      progress={readings && progressAt(track, readings.time)}
      thumb={thumb}
      isPlaying={isPlaying}
      onPlay={play}
      onPause={() => setPlaying(false)}
      onProgressChange={seek}
      route={route}
    />
  )
}
