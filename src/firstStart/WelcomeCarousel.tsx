/*
 * Turns through the pictures of the current theme and draws a row of dots beneath them. The
 * carousel reports the picture it has settled on, and that index decides which dot is wide and
 * coloured. The whole block is hidden from screen readers.
 */
import { useState } from 'react'
import Animated, { useReducedMotion } from 'react-native-reanimated'
import { useUnistyles } from 'react-native-unistyles'
import { appearance } from '@/platform/appearance'
import { CachedImage } from '@/platform/images'
import { leaveVerticalDrags, SwipeCarousel } from '@/ui/images/SwipeCarousel'
import { Flex } from '@/ui/layout/Flex'

// scripts/welcomePictures.mjs takes them.
const pictures = {
  light: [
    require('@/assets/onboarding/light/MainScreen.webp'),
    require('@/assets/onboarding/light/FlightStatus.webp'),
    require('@/assets/onboarding/light/AirportFlightBoards.webp'),
    require('@/assets/onboarding/light/WeatherOverlays.webp'),
    require('@/assets/onboarding/light/AugmentedReality.webp'),
  ],
  dark: [
    require('@/assets/onboarding/dark/MainScreen.webp'),
    require('@/assets/onboarding/dark/FlightStatus.webp'),
    require('@/assets/onboarding/dark/AirportFlightBoards.webp'),
    require('@/assets/onboarding/dark/WeatherOverlays.webp'),
    require('@/assets/onboarding/dark/AugmentedReality.webp'),
  ],
}

/** What the app can do, in pictures that turn by themselves. */
export function WelcomeCarousel({ height }: { height: number }) {
  // Both themes list the same screens in the same order, so the index still points to the same
  // screen after a change of theme.
  const shown = pictures[appearance.useThemeName()]
  const { colors } = useUnistyles().theme
  // Where the system asks for reduced motion the pictures do not advance by themselves, but can
  // still be swiped.
  const isCalm = useReducedMotion()
  const [current, setCurrent] = useState(0)
  return (
    <Flex gap="$4" aria-hidden>
      <SwipeCarousel
        data={shown}
        renderItem={({ item }) => <CachedImage source={item} contentFit="contain" style={fill} />}
        loop
        autoplay={!isCalm}
        autoplayInterval={4000}
        onSnapToItem={setCurrent}
        onConfigurePanGesture={leaveVerticalDrags}
        style={{ width: '100%', height }}
      />
      <Flex row center gap="$1">
        {shown.map((picture, index) => (
          <Animated.View
            key={picture.uri ?? picture}
            style={[
              dot,
              {
                width: index === current ? 20 : 8,
                backgroundColor: index === current ? colors.primary.$100 : colors.stroke.weak,
              },
            ]}
          />
        ))}
      </Flex>
    </Flex>
  )
}

/**
 * The transition makes a dot grow from 8 to 20 points and change colour over a quarter of a second
 * when it becomes current, instead of jumping. The height stays at 8, so the radius of 4 keeps the
 * ends round.
 */
const dot = {
  height: 8,
  borderRadius: 4,
  transitionProperty: ['width', 'backgroundColor'],
  transitionDuration: 250,
} as const
const fill = { flex: 1 }
