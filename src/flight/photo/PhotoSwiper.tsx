/*
 * Puts photos into a carousel with a dot for each and keeps the surrounding height in step with
 * the photo in view. Heights arrive by index and are kept; the one of the current photo is passed
 * on at once, the others when the user turns to them.
 */
import { type ReactNode, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Photo } from '@/contract/flightInfo'
import type { Size } from '@/platform/capabilities'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { leaveVerticalDrags, SwipeCarousel } from '@/ui/images/SwipeCarousel'

interface PhotoSwiperProps {
  photos: Photo[]
  size: Size
  /** Of the photo that shows. */
  onHeight(height: number): void
  children(photo: Photo, setHeight: (height: number) => void): ReactNode
}

/** One photo after the other; the area takes the height of the one that shows. */
export function PhotoSwiper({ photos, size, onHeight, children: draw }: PhotoSwiperProps) {
  const [current, setCurrent] = useState(0)
  // A ref is enough, as a new height changes nothing drawn here; the parent redraws through
  // onHeight.
  const heights = useRef<number[]>([])

  function measured(index: number, height: number) {
    heights.current[index] = height
    // A neighbour may be measured before it is in view. Its height must not resize the area yet,
    // so it waits for the turn.
    if (index === current) onHeight(height)
  }
  function turned(index: number) {
    setCurrent(index)
    const height = heights.current[index]
    // Without a stored height the area keeps its size until the photo now in view is measured.
    if (height) onHeight(height)
  }

  return (
    <>
      <SwipeCarousel
        data={photos}
        renderItem={({ item, index }) => <View>{draw(item, height => measured(index, height))}</View>}
        renderWindowSize={2}
        loop={false}
        onSnapToItem={turned}
        onConfigurePanGesture={leaveVerticalDrags}
        style={size}
      />
      <View style={styles.dots}>
        {photos.map(({ th }, index) => (
          <View key={th} style={[styles.dot, index === current && styles.current]} />
        ))}
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  dots: { position: 'absolute', bottom: 15, flexDirection: 'row', gap: 6, pointerEvents: 'none' },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: fixedPalette.lightGray },
  current: { backgroundColor: fixedPalette.primary },
})
