/*
 * Draws a small badge with an eye icon and a formatted count, both of which animate in when the
 * badge mounts.
 */
import Animated, { Easing, FadeIn, ZoomIn } from 'react-native-reanimated'
import { formatNumber } from '@/format/numbers'
import { Pill } from '@/ui/badges/Pill'
import { VisibilityOn } from '@/ui/icons/icons'
import { Flex } from '@/ui/layout/Flex'
import { B3 } from '@/ui/text/Type'

/**
 * The two entrances overlap: the icon fades from 150 to 350 ms, while the number starts to zoom at
 * 250 ms.
 */
const fadeIn = FadeIn.delay(150).duration(200)
const zoomIn = ZoomIn.delay(250).easing(Easing.bezier(0.25, 0.1, 0.25, 1))

/** How many people look at a flight. */
export const TrackersPill = ({ count }: { count: number }) => (
  <Pill color="primary">
    <Flex row align="center" gap="$1">
      <Animated.View entering={fadeIn}>
        <VisibilityOn width={14} height={14} color="primary" />
      </Animated.View>
      <Animated.View entering={zoomIn}>
        <B3 code color="primary">
          {formatNumber(count)}
        </B3>
      </Animated.View>
    </Flex>
  </Pill>
)
