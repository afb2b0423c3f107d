/*
 * Shows a banner with the reason once fetching flights has failed three times in a row, and a
 * button to try again. The error fields of the store start it: useCause asks the network for the
 * reason, and nothing is drawn until that is known. The measured height goes into a map shared by
 * the banners, and its last entry into the store, where LoadingFlights, for one, adds it to its
 * own distance from the foot.
 */
import { useEffect, useId, useRef, useState } from 'react'
import { Pressable, View } from 'react-native'
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { type TextKey, t } from '@/i18n/i18n'
import { connectionProblem } from '@/loading/connection'
import { Text } from '@/platform/text'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { commonStyles } from '@/ui/alwaysLight/styles'
import { Refresh } from '@/ui/icons/icons'
import { isIOSHomeBar } from '@/ui/screen'
import { setErrorHeight } from './mapCardsSlice'
import { fetchData } from './mapMarkersSlice'

/**
 * Both the least height of the banner and how far below its place the slide begins.
 */
const HEIGHT = isIOSHomeBar ? 94 : 60
const spinning = { duration: 500, easing: Easing.bezier(0.4, 0, 0.2, 1) }
const sliding = { duration: 125, easing: Easing.inOut(Easing.ease) }

// Augmented reality has a banner of its own, over that of the map. The controls stand above the last one.
const heights = new Map<string, number>()
/**
 * A height of 0 takes the banner off the list.
 */
function tellHeight(banner: string, height: number) {
  if (height) heights.set(banner, height)
  else heights.delete(banner)
  // A Map keeps the order of insertion, also when a height is set anew. With 60 and then 94 the
  // store gets 94; when the second banner goes it gets 60, and after the last one 0.
  dispatch(setErrorHeight([...heights.values()].at(-1) ?? 0))
}

/** Why no flights arrive: known from the third failure in a row until the next answer. */
function useCause(hasCustomError: boolean) {
  // A custom error counts as an error here, but the reason is still looked up when errorCount is
  // 3.
  const hasError = useSelector(state => state.mapMarkers.error) || hasCustomError
  const isThird = useSelector(state => state.mapMarkers.errorCount === 3)
  const [cause, setCause] = useState<TextKey | false>(false)
  // The lookup takes time, and an answer may come meanwhile. A ref shows its callback the present
  // state, where a plain variable would keep the old one and bring up a banner for an error that
  // is over.
  const isOver = useRef(true)
  useEffect(() => {
    isOver.current = !hasError
    if (!hasError) setCause(false)
  }, [hasError])
  useEffect(() => {
    // At the fourth failure isThird turns false and this does nothing, so the reason found at the
    // third stays.
    if (hasError && isThird) connectionProblem().then(found => isOver.current || setCause(found))
  }, [hasError, isThird])
  return cause
}

function RefreshButton() {
  const isFetching = useSelector(state => state.mapMarkers.isFetching)
  const turn = useSharedValue(0)
  // Kept in a ref so that the function stays the same and the effect below runs when isFetching
  // changes, not on each render.
  const spin = useRef(() => {
    // One turn in half a second, then a jump back to 0, which looks the same as 360 degrees and
    // lets the next turn start from there.
    turn.value = withSequence(withTiming(1, spinning), withTiming(0, { duration: 0 }))
  }).current
  useEffect(() => {
    if (isFetching) spin()
  }, [isFetching, spin])
  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.value * 360}deg` }] }))

  function retry() {
    // Turns at once, before the store tells of the fetch.
    spin()
    dispatch(fetchData())
  }
  return (
    <Pressable accessibilityRole="button" accessibilityLabel={t('tryAgain')} onPress={retry} hitSlop={10}>
      <Animated.View style={turned}>
        <Refresh width={24} height={24} color={fixedPalette.white} />
      </Animated.View>
    </Pressable>
  )
}

/** The banner at the foot of the page while the flights cannot be fetched. */
export function GlobalNotification({ fetchCustomError = false }: { fetchCustomError?: boolean }) {
  const cause = useCause(fetchCustomError)
  const { left, right } = useSafeAreaInsets()
  const offset = useSharedValue(HEIGHT)
  useEffect(() => {
    // The way out is not animated, as the banner is no longer drawn then. Setting the offset back
    // lets the next one slide in again.
    offset.value = cause ? withTiming(0, sliding) : HEIGHT
  }, [cause, offset])
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: offset.value }] }))
  const id = useId()
  const isShown = !!cause
  // A view that is gone reports no layout, so the cleanup takes its height away, on hiding as on
  // unmounting. Otherwise the controls would stay raised.
  useEffect(() => (isShown ? () => tellHeight(id, 0) : undefined), [id, isShown])

  if (!cause) return null
  return (
    <Animated.View
      role="alert"
      style={[styles.banner, { paddingLeft: 12 + left, paddingRight: 12 + right }, slide]}
      onLayout={({ nativeEvent }) => tellHeight(id, nativeEvent.layout.height)}
    >
      <View style={styles.texts}>
        <Text style={commonStyles.textWhiteSmallTitle}>{t('errorFetchingData')}</Text>
        <Text style={commonStyles.descTextLight}>{t(cause)}</Text>
      </View>
      <RefreshButton />
    </Animated.View>
  )
}

const styles = {
  banner: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    zIndex: 1000,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 5,
    minHeight: HEIGHT,
    paddingTop: 12,
    paddingBottom: isIOSHomeBar ? 22 : 12,
    backgroundColor: fixedPalette.error,
  },
  texts: { flexShrink: 1, gap: 3 },
} as const
