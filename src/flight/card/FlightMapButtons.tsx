/*
 * Floats up to three buttons over the map beside the selected flight's card: the camera view for a
 * flight nearby, following, and the route. Whether following and the route are active is read from
 * the store, so the buttons also reflect changes made elsewhere. The sheet's shared position moves
 * the whole group sideways as the card opens and closes.
 */
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated'
import { StyleSheet } from 'react-native-unistyles'
import { navigate } from '@/core/navigation'
import { t } from '@/i18n/i18n'
import { toggleFollowFlight } from '@/map/mapCardsSlice'
import type { MapController } from '@/map/mapController'
import { dispatch, getState } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { FloatingButton, FloatingButtons } from '@/ui/buttons/FloatingButtons'
import { AugmentedReality, FollowAircraft, Route } from '@/ui/icons/icons'
import { isIOSHomeBar } from '@/ui/screen'

const WIDTH = 60 // with the space beside them

interface FlightMapButtonsProps {
  /**
   * The position of the card's sheet: -1 when closed, 0 at the summary, 1 when pulled up.
   */
  sheet: SharedValue<number>
  mapController: MapController
  isNearby: boolean
  /** Missing for what has no route. */
  onRoutePress?(): void
}

/** What the map can do with the selected flight. They slide with its card. */
export function FlightMapButtons({ sheet, mapController, isNearby, onRoutePress }: FlightMapButtonsProps) {
  const isFollowed = useSelector(state => state.mapCards.followFlight)
  const isRouteShown = useSelector(state => state.mapCards.seeRoute)
  // Follows the sheet without rendering again. At -1 the buttons are shifted 60 to the right, at
  // -0.5 they are halfway at 30, and at 0 they are in place; the clamp keeps them there while the
  // sheet goes on to 1.
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: interpolate(sheet.value, [-1, 0], [WIDTH, 0], Extrapolation.CLAMP) }],
  }))

  // Switching on moves the camera to the flight's latest coordinates first; switching off leaves
  // it where it is. The store is read at the press, so the coordinates are current without this
  // component rendering at each change of them.
  function toggleCenterFlight() {
    const { mapCards } = getState()
    if (!mapCards.followFlight) mapController('animateCamera', mapCards.dynamicCoords, 50)
    dispatch(toggleFollowFlight())
  }

  return (
    <Animated.View style={[styles.place, slide]}>
      <FloatingButtons>
        {isNearby && (
          <FloatingButton
            icon={AugmentedReality}
            label={t('flightOverhead')}
            onPress={() => navigate('AR')}
          />
        )}
        <FloatingButton
          icon={FollowAircraft}
          label={t('followFlight')}
          active={isFollowed}
          onPress={toggleCenterFlight}
        />
        {onRoutePress && (
          <FloatingButton icon={Route} label={t('showRoute')} active={isRouteShown} onPress={onRoutePress} />
        )}
      </FloatingButtons>
    </Animated.View>
  )
}

/**
 * The distance is fixed: 266 with a home bar and 224 without. The latter is 8 more than the 216 of
 * the low flight card, so the two should be changed together.
 */
const styles = StyleSheet.create(({ spacing }) => ({
  place: { position: 'absolute', right: spacing.$4, bottom: isIOSHomeBar ? 231 + 35 : 224 },
}))
