/*
 * Draws pulsing discs from one `Pulse`, whose props in seconds become the keyframes of an endless
 * animation. Discs with the same `loop` stay in step: the second one of the emergency pulse,
 * delayed by 0.35, starts just when the first is fully grown.
 */
import { StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { useUnistyles } from 'react-native-unistyles'
import { type ColorPath, colorToHexCode } from '@/ui/theme/colors'

interface PulseProps {
  loop: number // seconds, like the three that follow
  delay?: number
  grow?: number
  fade?: number
  color: ColorPath
  size?: number
}

/** A disc that grows, fades and rests, again and again; the platform animates it by itself. */
function Pulse({ loop, delay = 0, grow = 0.25, fade = 0.5, color, size = 32 }: PulseProps) {
  const { theme } = useUnistyles()
  // Keyframes count in percent of the loop: with loop 2.5, grow 0.75 and fade 0.75 the disc is
  // full at 30%, gone at 60% and rests until 100%. Delay, grow and fade together must not exceed
  // the loop.
  const at = (seconds: number) => `${(100 * seconds) / loop}%` as const
  const hidden = { opacity: 0, transform: [{ scale: 0 }] }
  // Still at full size, so that the jump back to scale 0 happens only when the loop restarts,
  // unseen at opacity 0.
  const faded = { opacity: 0, transform: [{ scale: 1 }] }
  return (
    <Animated.View
      style={{
        position: 'absolute',
        width: size,
        height: size,
        borderRadius: size,
        backgroundColor: colorToHexCode(theme.colors, color),
        animationName: {
          '0%': hidden,
          ...(delay && { [at(delay)]: hidden }),
          [at(delay + grow)]: { opacity: 1, transform: [{ scale: 1 }] },
          [at(delay + grow + fade)]: faded,
          '100%': faded,
        },
        animationDuration: `${loop}s`,
        animationTimingFunction: 'linear',
        animationIterationCount: 'infinite',
      }}
    />
  )
}

/** Under aircraft in an emergency. */
export const EmergencyPulse = ({ size = 32 }: { size?: number }) => (
  <View style={[styles.box, { width: size, height: size }]}>
    <Pulse loop={2.6} grow={0.35} fade={0.2} color="red" />
    <Pulse loop={2.6} delay={0.35} grow={0.5} fade={0.5} color="red.$45" size={size} />
  </View>
)

/** Under the aircraft that most people follow. */
export const MostTrackedPulse = ({ size = 32 }: { size?: number }) => (
  <View style={[styles.box, { width: size, height: size }]}>
    <Pulse loop={2.5} grow={0.75} fade={0.75} color="white.$75" size={size} />
  </View>
)

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } })
