import type { Carousel, CarouselPanGesture } from 'react-native-reanimated-carousel'
import { lazyPart } from '@/ui/frames/lazyPart'

/** Pages share this code: imported by each of them, it would be a part of the first download. */
export const SwipeCarousel = lazyPart(
  async () => (await import('react-native-reanimated-carousel')).Carousel,
  { isRare: true },
) as typeof Carousel

/** A vertical drag that begins on a picture scrolls the page. */
export function leaveVerticalDrags(gesture: CarouselPanGesture) {
  gesture.activeOffsetX([-10, 10]).failOffsetY([-15, 15])
  gesture.config.touchAction = 'pan-y'
}
