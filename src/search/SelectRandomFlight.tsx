/*
 * Waits for a random search to be requested in the store, looks for a flight, has it searched for
 * on the map and clears the request. The shade has a state of its own: it comes with the request
 * and outlasts it by a second, but is gone after 3.5 seconds even if the search goes on. A failure
 * shows a box that the user can close, while finding no flight ends without a message.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { View } from 'react-native'
import Animated, { Easing, FadeIn, FadeOut } from 'react-native-reanimated'
import { focusMap } from '@/core/navigation'
import { type TextKey, t } from '@/i18n/i18n'
import { connectionProblem } from '@/loading/connection'
import { discardRandomSearch, searchLiveFlight } from '@/map/searchSlice'
import { dispatch, getState } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { ErrorBox } from '@/ui/alwaysLight/components/ErrorBox'
import { Loader } from '@/ui/images/Loader'
import { findRandomFlight } from './randomFlight'

const LONGEST_SHADE = 3500 // ms
const SHADE_AFTER_SEARCH = 1000

const fadeIn = FadeIn.duration(200).easing(Easing.inOut(Easing.quad))
const fadeOut = FadeOut.duration(200).easing(Easing.inOut(Easing.quad))

/** Shows a random live flight when asked to. The map lies in the shade while one is looked for. */
export function SelectRandomFlight() {
  const isSearching = useSelector(state => !!state.search.randomSearch)
  const [isShaded, setShaded] = useState(false)
  const [problem, setProblem] = useState<TextKey>()

  async function search() {
    focusMap()
    setProblem(undefined)
    try {
      const query = await findRandomFlight(getState().user.data)
      if (query) dispatch(searchLiveFlight(query, 8))
    } catch {
      // Awaited here, so the request is cleared only after the problem is known.
      setProblem(await connectionProblem())
    } finally {
      // Needed on every outcome: `begin` runs when `isSearching` turns true, so a request left in
      // the store would keep the next one from starting.
      dispatch(discardRandomSearch())
    }
  }
  const begin = useEffectEvent(search)

  useEffect(() => {
    if (isSearching) begin()
  }, [isSearching])
  useEffect(() => {
    if (isSearching) return setShaded(true)
    const timer = setTimeout(() => setShaded(false), SHADE_AFTER_SEARCH)
    // A new search within the second cancels the timer, and the shade stays.
    return () => clearTimeout(timer)
  }, [isSearching])
  useEffect(() => {
    if (!isShaded) return
    // Counts from when the shade appears. A further search while it is up does not extend it.
    const timer = setTimeout(() => setShaded(false), LONGEST_SHADE)
    return () => clearTimeout(timer)
  }, [isShaded])

  return (
    <>
      {isShaded && (
        <Animated.View entering={fadeIn} exiting={fadeOut} style={styles.shade}>
          <Loader size="large" color="light" />
        </Animated.View>
      )}
      {problem && (
        <View style={styles.problem}>
          <ErrorBox clearError={() => setProblem(undefined)}>{t(problem)}</ErrorBox>
        </View>
      )}
    </>
  )
}

/**
 * The problem lies one level above the shade, so it can be read and closed while the shade is
 * still there.
 */
const styles = {
  shade: {
    position: 'absolute',
    inset: 0,
    zIndex: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#00000099',
  },
  problem: { position: 'absolute', left: 0, right: 0, bottom: 0, zIndex: 11 },
} as const
