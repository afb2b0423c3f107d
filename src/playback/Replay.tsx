/*
 * Shows one flight on a map of its own, with a player below or beside the follow button. The
 * replay from useReplay goes to the map and to the player; the player then reports each moment to
 * show, which moves the aircraft and lets the map follow it. The measured size of the controls
 * goes back to the map, so that it knows which part of it they cover.
 */
import { useRef, useState } from 'react'
import { useWindowDimensions, View } from 'react-native'
import Animated, { FadeIn } from 'react-native-reanimated'
import { StyleSheet } from 'react-native-unistyles'
import type { PageProps } from '@/core/routeNames'
import { t } from '@/i18n/i18n'
import { selectIsFetching } from '@/map/mapMarkersSlice'
import type { QZMarker } from '@/map/QZMarker'
import type { Size } from '@/platform/capabilities'
import type { MapHandle } from '@/platform/map/types'
import { FloatingButton, FloatingButtons } from '@/ui/buttons/FloatingButtons'
import { TopBarButton } from '@/ui/buttons/TopBarButton'
import { useClosePage } from '@/ui/frames/ownPage'
import { Close, FollowAircraft } from '@/ui/icons/icons'
import { Loader } from '@/ui/images/Loader'
import { Gradient } from '@/ui/layout/Gradient'
import { Logo } from '@/ui/MapLogo'
import { isIOS, isIphoneNotch } from '@/ui/screen'
import { LOW_WINDOW } from './lowWindow'
import { markerAt, ReplayMap } from './replay/ReplayMap'
import { ReplayPlayer } from './replay/ReplayPlayer'
import type { Moment } from './replay/track'
import { useFollowing } from './replay/useFollowing'
import { useReplay } from './replay/useReplay'

const MARGIN = 16
/**
 * Stands for the strip at the bottom of a low window, where the follow button lies beside the
 * controls instead of above them.
 */
const BUTTON = 56 // points, with its margin
/**
 * The header waits 50 ms and fades in over 150 ms, so it is fully there after 200 ms.
 */
const fadeIn = FadeIn.delay(50).duration(150)

/** One flight flown again. */
export function Replay({ route: { params } }: PageProps<'Replay'>) {
  const { replay, isLoading } = useReplay(params.id)
  const map = useRef<MapHandle>(null)
  // Lets show reach the marker directly, without state that would render the page for each moment.
  const aircraft = useRef<QZMarker>(null)
  // What else useFollowing returns is spread onto the map, so a new handler there reaches
  // ReplayMap without a change here.
  const { isFollowing, toggle, follow, ...moves } = useFollowing(map)
  // Undefined until the first layout, which isMeasured tells the map; the zeros below only stand
  // in until then.
  const [controls, setControls] = useState<Size>()
  // With controls of 400 by 150 points, a tall window covers 166 at the bottom and nothing at the
  // left. A low one covers 416 at the left and 56 at the bottom.
  const { width, height } = controls ?? { width: 0, height: 0 }
  const isLow = useWindowDimensions().height < LOW_WINDOW

  // Without a replay there is no marker to place, yet follow still gets the moment. The marker may
  // also not be mounted, hence the optional call.
  function show(moment: Moment) {
    if (replay) aircraft.current?.receive(markerAt(replay.marker, moment))
    follow(moment)
  }

  return (
    <View style={styles.page}>
      <ReplayMap
        map={map}
        aircraft={aircraft}
        replay={replay}
        isMeasured={!!controls}
        coveredLeft={isLow ? width + MARGIN : 0}
        coveredBottom={isLow ? BUTTON : height + MARGIN}
        {...moves}
      />

      <View style={styles.bottom(isLow)}>
        <View style={styles.follow}>
          <FloatingButtons>
            <FloatingButton
              icon={FollowAircraft}
              label={t('followFlight')}
              active={isFollowing}
              onPress={toggle}
            />
          </FloatingButtons>
        </View>
        <View onLayout={({ nativeEvent }) => setControls(nativeEvent.layout)} style={styles.controls(isLow)}>
          <ReplayPlayer points={replay?.rawRoute} route={replay?.route} onMoment={show} />
        </View>
      </View>

      {isLoading && (
        <View style={styles.cover}>
          <Loader size="large" color="light" />
        </View>
      )}

      {/* Above the cover: a page that still loads can be left, too. */}
      <Animated.View entering={fadeIn} style={styles.header}>
        <Gradient height={80} padding={isIphoneNotch ? 40 : 0} />
        <View style={styles.logo}>
          <Logo logo="map" isFetching={selectIsFetching} />
        </View>
        <View style={styles.close}>
          <TopBarButton icon={Close} accessibilityLabel={t('close')} onPress={useClosePage()} />
        </View>
      </Animated.View>
    </View>
  )
}

/**
 * Spread before other keys, since a later key wins: the logo replaces the top of 0 with its own.
 */
const fill = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const

const styles = StyleSheet.create(({ colors, spacing }, { insets }) => ({
  page: { flex: 1, backgroundColor: colors.background },
  header: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  logo: { ...fill, top: isIphoneNotch ? 46 : 16, alignItems: 'center', pointerEvents: 'none' },
  close: { position: 'absolute', top: isIphoneNotch ? 58 : 18, right: 18 },
  // The follow button comes first among the children, so row-reverse puts it at the right and the
  // controls at the left, where coveredLeft expects them. Touches between the two pass through to
  // the map.
  bottom: (isLow: boolean) => ({
    position: 'absolute',
    left: spacing.$4,
    right: spacing.$4,
    bottom: Math.max(isIOS ? insets.bottom : 0, spacing.$4),
    flexDirection: isLow ? 'row-reverse' : 'column',
    justifyContent: 'space-between',
    alignItems: 'center',
    gap: spacing.$6,
    pointerEvents: 'box-none',
  }),
  // At the map's edge, where no airport's pin stands.
  follow: { alignSelf: 'flex-end' },
  // In a low row 800 points wide the controls take 400; from 1,120 on, the limit of 560 holds.
  controls: (isLow: boolean) => ({ width: isLow ? '50%' : '100%', maxWidth: 560 }),
  cover: { ...fill, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
}))
