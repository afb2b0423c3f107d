/*
 * Draws the radar with its sweep and blips beside the wordmark, and moves them when a fetch
 * starts. `useFetches` watches the store and turns each start into a higher count. `Scan` holds
 * that count and makes an angle of it for the sweep, while each `Blip` takes its keyframes from
 * it. The component needs a react-redux provider above it, since the store comes from context.
 */
import { memo, type ReactNode, useEffect, useId, useState } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import Animated, { css, cubicBezier } from 'react-native-reanimated'
import Svg, { Circle, LinearGradient, Path, Stop } from 'react-native-svg'
import { useStore } from 'react-redux'
import type { RootState } from '@/store/state'
import { headerStyles } from './alwaysLight/styles'
import { LogoNoIcon } from './icons/icons'
import type { HexColor } from './theme/colors'

/**
 * `name` is the wordmark's width and height. `blip` places the first blip only; the second has the
 * same place in both forms.
 */
const forms = {
  header: { radar: 35, rings: '#FFFFFF', margin: -6, blip: { top: 20, left: 20 }, name: [156, 38] },
  menu: { radar: 45, rings: '#3C6232', margin: 7, blip: { top: 30, left: 30 }, name: [185, 45] },
} as const

const curve = cubicBezier(0.4, 0, 0.2, 1)

/** A blip flashes up and dies away. */
const flash = (fading: number) => ({
  '0%': { opacity: 0 },
  '1%': { opacity: 1 },
  [`${fading}%`]: { opacity: 1 },
  '100%': { opacity: 0 },
})
// Only another animation starts anew: so two that look alike take turns.
const flashes = [css.keyframes(flash(8)), css.keyframes(flash(8.1))]

interface LogoProps {
  /** Tells whether the map fetches aircraft. */
  isFetching: (state: RootState) => boolean
  /**
   * "menu" picks the menu's form; any other text, or none, the header's.
   */
  logo?: string
  style?: StyleProp<ViewStyle>
}

/** The product's logo over the map: its radar turns once whenever the map starts to fetch aircraft. */
function MapLogo({ isFetching, logo, style }: LogoProps) {
  const { radar, rings, margin, blip, name } = logo === 'menu' ? forms.menu : forms.header
  return (
    <View pointerEvents="none" style={[{ flexDirection: 'row' }, style]}>
      <View style={[headerStyles.radar, { marginRight: margin }]}>
        <Radar width={radar} height={radar} color={rings} />
        <Scan firstBlip={blip} isFetching={isFetching}>
          <Sonda width={radar} height={radar} />
        </Scan>
      </View>
      <TovrenWordmark width={name[0]} height={name[1]} />
    </View>
  )
}

/**
 * The comparison calls all props equal, so the logo keeps those of its first render. Another
 * `logo`, `style` or `isFetching` takes effect only in a newly mounted one.
 */
export const Logo = memo(MapLogo, () => true)

/** Counts the fetches, for the few elements that move with each: the rest of the logo is never drawn again. */
function useFetches(isFetching: LogoProps['isFetching']) {
  // Subscribing by hand renders on a start alone; a selector of the flag would render at the end
  // of a fetch too.
  const store = useStore<RootState>()
  const [count, setCount] = useState(0)
  useEffect(() => {
    // Starts as false, so a fetch already under way at mounting counts as a start.
    let wasFetching = false
    function follow() {
      const isNow = isFetching(store.getState())
      // Only the step from false to true counts: false, true, true, false, true makes 2.
      if (isNow && !wasFetching) setCount(before => before + 1)
      wasFetching = isNow
    }
    // The store reports later changes only, so the present state is read here.
    follow()
    // The returned function unsubscribes and serves as the effect's cleanup.
    return store.subscribe(follow)
  }, [store, isFetching])
  return count
}

interface Place {
  top: number
  left: number
}

interface ScanProps extends Pick<LogoProps, 'isFetching'> {
  firstBlip: Place
  children: ReactNode
}

/** The sweep turns once for each fetch, and two blips flash. The platform animates them by itself. */
function Scan({ isFetching, firstBlip, children }: ScanProps) {
  // The count never goes back while mounted, so the angle grows from 360 to 720 and on, and the
  // sweep keeps its direction. A reset to 0 would turn it backwards.
  const fetches = useFetches(isFetching)
  return (
    <>
      <Animated.View
        style={{
          position: 'absolute',
          top: 0,
          left: 0,
          transform: [{ rotate: `${360 * fetches}deg` }],
          transitionProperty: 'transform',
          transitionDuration: 900,
          transitionTimingFunction: curve,
        }}
      >
        {children}
      </Animated.View>
      <Blip fetches={fetches} delay={280} place={firstBlip} />
      <Blip fetches={fetches} delay={520} place={{ top: 12, left: 9 }} />
    </>
  )
}

/**
 * Before the first fetch there is no animation. After that the count's parity picks the keyframes:
 * fetch 1 takes `flashes[1]`, fetch 2 `flashes[0]`, so the name changes each time and the
 * animation runs again.
 */
function Blip({ fetches, delay, place }: { fetches: number; delay: number; place: Place }) {
  const animation = fetches > 0 && {
    animationName: flashes[fetches % 2],
    animationDuration: 655,
    animationDelay: delay,
    animationTimingFunction: curve,
  }
  // The opacity of 0 hides the blip during the delay and after the animation has ended.
  return <Animated.View style={[headerStyles.point, place, { opacity: 0, ...animation }]} />
}

interface DrawingProps {
  width?: number
  height?: number
}

/**
 * Shared by rings and sweep, so that they lie over each other at any size. The outer ring just
 * fits: radius 47.15 and half its stroke, 1.75, make 48.9, half the box.
 */
const viewBox = '0 0 97.8 97.8'

/** The rings of the radar. */
function Radar({ width = 45, height = 45, color = '#3C6232' }: DrawingProps & { color?: string }) {
  return (
    <Svg width={width} height={height} viewBox={viewBox}>
      {[47.15, 31.4, 15.25].map(radius => (
        <Circle key={radius} cx={48.9} cy={48.9} r={radius} fill="none" stroke={color} strokeWidth={3.5} />
      ))}
    </Svg>
  )
}

/** The sweep of the radar. */
function Sonda({ width = 45, height = 45 }: DrawingProps) {
  // On the web an id counts for the whole document, so each sweep needs its own for its gradient.
  const gradient = useId()
  return (
    <Svg width={width} height={height} viewBox={viewBox}>
      <LinearGradient
        id={gradient}
        gradientUnits="userSpaceOnUse"
        x1={53.4849}
        y1={24.2278}
        x2={78.1677}
        y2={39.0588}
      >
        {[
          [0, 0],
          [0.2923, 0.767],
          [0.342, 0.8974],
          [0.435, 0.9119],
          [1, 1],
        ].map(([offset, opacity]) => (
          <Stop key={offset} offset={offset} stopColor="#A0DA30" stopOpacity={opacity} />
        ))}
      </LinearGradient>
      <Path
        d="M47.6 48.3 66.3 2.9A49.6 49.6 0 0 1 89.6 20.1L49.8 50.1A1.5 1.5 0 0 1 47.6 48.3Z"
        fill={`url(#${gradient})`}
      />
    </Svg>
  )
}

/** The product's name in its lettering. */
export const TovrenWordmark = ({
  width = 185,
  height = 45,
  tovrenColor = '#FBFDF8',
}: DrawingProps & { tovrenColor?: HexColor }) => (
  <LogoNoIcon width={width} height={height} color={tovrenColor} />
)
