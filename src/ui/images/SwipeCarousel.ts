import type { Carousel } from 'react-native-reanimated-carousel'
import { lazyPart } from '@/ui/frames/lazyPart'

/** Pages share this code: imported by each of them, it would be a part of the first download. */
export const SwipeCarousel = lazyPart(
  async () => (await import('react-native-reanimated-carousel')).Carousel,
  { isRare: true },
) as typeof Carousel
