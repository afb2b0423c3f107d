/*
 * Moves a drawn phone along a dashed lying eight, without end, to show how to calibrate a compass.
 * The positions are computed once on loading and repeat the shape of the dashed path.
 */
import { View } from 'react-native'
import Animated, { type CSSAnimationKeyframes } from 'react-native-reanimated'
import Svg, { Path, Rect } from 'react-native-svg'
import { fixedPalette } from '@/ui/alwaysLight/palette'

/**
 * Half the width of the eight. The path's text holds the same 44, so both must change together.
 */
const reach = 44
const steps = 24

// A lying eight, with the phone tilted into its curves.
const alongTheEight: CSSAnimationKeyframes = Object.fromEntries(
  Array.from({ length: steps + 1 }, (_, step) => {
    // Step 3 of 24 is an eighth of a turn: 31 to the right, 22 down and tilted by 21 degrees, at
    // 12.5%. Step 24 equals step 0, so the loop closes without a jump.
    const turn = (step / steps) * 2 * Math.PI
    const transform = [
      { translateX: reach * Math.sin(turn) },
      { translateY: (reach / 2) * Math.sin(2 * turn) },
      { rotate: `${30 * Math.cos(turn)}deg` },
    ]
    return [`${(100 * step) / steps}%`, { transform }]
  }),
)

/** A phone that is moved as its compass needs it. */
export const CalibrationFigure = () => (
  <View aria-hidden style={styles.figure}>
    <Svg width={150} height={90} viewBox="-75 -45 150 90" style={[styles.path]}>
      <Path
        d="M0 0C20 -28 44 -28 44 0S20 28 0 0S-44 -28 -44 0S-20 28 0 0Z"
        fill="none"
        stroke={fixedPalette.secondaryGray}
        strokeWidth={2}
        strokeDasharray="4 5"
      />
    </Svg>
    <Animated.View
      style={{
        animationName: alongTheEight,
        animationDuration: 2800,
        animationTimingFunction: 'linear',
        animationIterationCount: 'infinite',
      }}
    >
      <Svg width={28} height={48} viewBox="0 0 28 48">
        <Rect x={1.5} y={1.5} width={25} height={45} rx={5} fill={fixedPalette.black} />
        <Rect x={4} y={6} width={20} height={34} rx={1} fill={fixedPalette.primary} />
        <Rect x={11} y={42} width={6} height={2} rx={1} fill={fixedPalette.white} />
      </Svg>
    </Animated.View>
  </View>
)

/**
 * The path is taken out of the layout, so the phone is centred on its middle instead of below it.
 */
const styles = {
  figure: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center', width: 170, height: 120 },
  path: { position: 'absolute' },
} as const
