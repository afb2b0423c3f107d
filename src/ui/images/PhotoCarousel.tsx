/*
 * Shows photos in a parallax carousel with a row of dots beneath the centred one. The measured
 * width feeds the scale, the offsets and the resting place alike. Flicks are left to the carousel,
 * while a slow drag is brought to rest here by animating the shared scroll offset. Both ways end
 * in `setCurrent`, which moves the highlighted dot.
 */
import { useCallback, useRef, useState } from 'react'
import { type LayoutChangeEvent, View } from 'react-native'
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated'
import type { CarouselPanGesture, CarouselRef } from 'react-native-reanimated-carousel'
import { StyleSheet } from 'react-native-unistyles'
import { scheduleOnRN } from 'react-native-worklets'
import type { AircraftPicture } from '@/api/parsers/flightRecord'
import { t } from '@/i18n/i18n'
import { Dot } from '@/ui/badges/Dot'
import { Flex } from '@/ui/layout/Flex'
import { isIOS, isTablet } from '@/ui/screen'
import { ringAround } from '@/ui/theme/ringAround'
import { type Spacer, spacerToNumber, spacing } from '@/ui/theme/spacing'
import { nearestPlace, parallax } from './parallax'
import { leaveVerticalDrags, SwipeCarousel } from './SwipeCarousel'
import { Thumbnail } from './Thumbnail'

export interface CarouselProps {
  images: AircraftPicture[]
  aspectRatio?: number
  margin?: Spacer
  padding?: Spacer
  gap?: Spacer
}

export function PhotoCarousel({ images, aspectRatio = 16 / 9, ...spacers }: CarouselProps) {
  // A provisional size, used until `measure` reports the real one after layout.
  const [area, setArea] = useState({ width: 384, height: 215 })
  const [current, setCurrent] = useState(0)
  const carousel = useRef<CarouselRef>(null)
  const margin = spacerToNumber(spacing, spacers.margin ?? '$4')
  const padding = spacerToNumber(spacing, spacers.padding ?? '$2')
  const gap = spacerToNumber(spacing, spacers.gap ?? '$2')
  // The distance from the window's edge to the centred photo; neighbours show within it.
  const inset = margin + padding

  const renderPhoto = ({ item }: { item: AircraftPicture }) => (
    <Thumbnail
      source={{ uri: item.imageUrl }}
      aspectRatio={aspectRatio}
      copyright={item.copyright}
      copyrightUrl={item.copyrightUrl}
    />
  )

  const isEndless = isIOS && isTablet()
  // Shared with the carousel as its scroll position. It falls as the row moves on: place 2 lies at
  // minus two widths.
  const offset = useSharedValue(0)
  const { length } = images
  // The carousel goes by flicks alone: a photo that is held past its half would spring back.
  const configure = useCallback(
    (gesture: CarouselPanGesture) => {
      leaveVerticalDrags(gesture)
      gesture.onEnd(({ velocityX }) => {
        'worklet'
        // Returning leaves a quick flick to the carousel's own snapping; a speed of exactly 100
        // still counts as slow.
        if (Math.abs(velocityX) > SLOW) return
        // With three photos, 400 wide, an offset of -1090 rounds to place 3. A row with ends holds
        // it at place 2 and slides to -800; an endless one slides to -1200 and shows photo 0.
        const { place, photo } = nearestPlace(offset.value, area.width, length, isEndless)
        // The handler runs as a worklet, so React state must be set through `scheduleOnRN`. An
        // animation that is interrupted ends with `isDone` false and leaves the dot as it was.
        offset.value = withTiming(-place * area.width, slide, isDone => {
          if (isDone) scheduleOnRN(setCurrent, photo)
        })
      })
    },
    [offset, length, area.width, isEndless],
  )

  function measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
    setArea({ width: layout.width, height: layout.height })
  }

  // The arrow keys act while the group has focus. The carousel loads lazily, so the ref may still
  // be empty, and a key press then does nothing.
  const keys = {
    onKeyDown({ key }: { key: string }) {
      if (key === 'ArrowRight') carousel.current?.next()
      if (key === 'ArrowLeft') carousel.current?.prev()
    },
  }

  return (
    <View
      {...keys}
      {...ownTouches}
      tabIndex={0}
      role="group"
      aria-label={t('photos')}
      style={styles.window(margin, inset)}
    >
      <View style={styles.photos(aspectRatio)}>
        <View style={styles.area(aspectRatio, inset)} onLayout={measure}>
          <SwipeCarousel
            ref={carousel}
            data={images}
            renderItem={renderPhoto}
            layout={{ type: 'parallax', ...parallax(area.width, inset, gap) }}
            loop={isEndless}
            onSnapToItem={setCurrent}
            scrollOffsetValue={offset}
            onConfigurePanGesture={configure}
            style={area}
          />
        </View>
        <Flex row center gap="$1" absolute left right bottom="$6" pointerEvents="none">
          {images.map(({ imageUrl }, index) => (
            <Dot key={imageUrl} color={index === current ? 'primary' : 'light'} />
          ))}
        </Flex>
      </View>
    </View>
  )
}

/** Tabs around the photos leave them their swipes. */
const ownTouches = { onStartShouldSetResponder: () => true, onResponderTerminationRequest: () => false }

const SLOW = 100 // points per second
const slide = { duration: 500, easing: Easing.out(Easing.poly(4)) }

const styles = StyleSheet.create({
  // The negative margin reaches out over the margins of the surroundings, and the padding takes
  // them back together with `padding`. What lies beyond the window is cut off.
  window: (margin: number, inset: number) => ({
    overflow: 'hidden',
    marginHorizontal: -margin,
    paddingHorizontal: inset,
    _web: ringAround(0),
  }),
  // Safari counts the margins of a view into a height that follows from its ratio: these two have none.
  photos: (aspectRatio: number) => ({ justifyContent: 'center', aspectRatio }),
  // Undoes the window's padding, so the carousel spans the full window. At 400 wide with an inset
  // of 24 the parent is 352 wide, just what the centred photo measures at scale 0.88.
  area: (aspectRatio: number, inset: number) => ({
    position: 'absolute',
    left: -inset,
    right: -inset,
    justifyContent: 'center',
    aspectRatio,
  }),
})
