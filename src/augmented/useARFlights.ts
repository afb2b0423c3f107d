/*
 * Keeps the nearby flights fresh while the view is mounted. Each round first finds the user's
 * position and stores it, then asks for the feed; the answer comes back through the store.
 * arFlights turns it into places, using the limits from the settings and the present time.
 */
import { useEffect, useMemo, useState } from 'react'
import { getCurrentPosition } from '@/core/position'
import { setUserLocation } from '@/core/settingsSlice'
import type { TextKey } from '@/i18n/i18n'
import { connectionProblem } from '@/loading/connection'
import { repeatInFront } from '@/loading/inFront'
import type { PositionOptions } from '@/platform/capabilities'
import { crashReporter } from '@/platform/crashReporter'
import { discardFeed, fetchFeed } from '@/search/flightFeedSlice'
import { dispatch, getState } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { isIOS } from '@/ui/screen'
import { arFlights } from './arFlights'

const askEvery = 6000
const moveEvery = 10_000

const precise: PositionOptions = {
  accuracy: isIOS ? 'best' : 'high',
  distanceFilter: 5,
  maximumAge: 10_000,
}

async function updateLocation() {
  const { coords, timestamp = Date.now() } = await getCurrentPosition(precise)
  const { latitude: lat, longitude: lng, altitude: alt } = coords
  const { location } = getState().settings
  // A new altitude or timestamp alone writes nothing, so whoever selects the location is not woken
  // while the user stands still.
  if (lat !== location.lat || lng !== location.lng)
    dispatch(setUserLocation({ location: { lat, lng, alt, ts: timestamp } }))
}

/** The last answer. Until the first one, also what keeps it from coming. */
function useNearbyFeed() {
  const { data, error, iat } = useSelector(state => state.flightFeed.nearby)
  const [problem, setProblem] = useState<TextKey>()
  useEffect(() => {
    if (error) connectionProblem('errorConnectingServer').then(setProblem)
  }, [error])
  useEffect(() => {
    // Finding the position takes time. If the view goes away meanwhile, this flag stops a request
    // whose answer would arrive after the feed was discarded.
    let isOver = false
    async function ask() {
      try {
        await updateLocation()
        if (!isOver) dispatch(fetchFeed('nearby', true, true))
      } catch (error) {
        // Without a position this round sends no request; the next repetition tries again.
        setProblem('couldNotFindLocation')
        crashReporter.setAttribute('AR-error-message', String((error as Error | undefined)?.message))
        crashReporter.log('AR-error-Geolocation-getCurrentPosition')
      }
    }
    ask()
    const stop = repeatInFront(ask, askEvery)
    return () => {
      isOver = true
      stop()
      dispatch(discardFeed())
    }
  }, [])
  const isAnswered = iat > 0
  // Once an answer has come, later failures stay hidden and the old flights remain in use.
  return { nearby: data, isAnswered, problem: isAnswered ? undefined : problem }
}

/** The flights around the user, asked for as long as somebody looks at them. */
export function useARFlights() {
  const { nearby, ...answer } = useNearbyFeed()
  const range = useSelector(state => state.settings.arRange)
  const altitude = useSelector(state => state.settings.arAltitude)

  // Between two answers the aircraft fly on.
  const [steps, setSteps] = useState(0)
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change starts the ten seconds anew.
  useEffect(() => {
    // Answers that bring new data every six seconds reset this timer before it fires. It ticks
    // when they stay away or leave `nearby` unchanged, and the new count makes the memo below run
    // with a later time.
    const timer = setInterval(() => setSteps(count => count + 1), moveEvery)
    return () => clearInterval(timer)
  }, [nearby, range, altitude])

  // biome-ignore lint/correctness/useExhaustiveDependencies: each step works the places out anew.
  const flights = useMemo(
    () => arFlights(nearby, { range, altitude }, Date.now()),
    [nearby, range, altitude, steps],
  )
  return { flights, ...answer }
}
