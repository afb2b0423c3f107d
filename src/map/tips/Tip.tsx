/*
 * Shows one hint of a tour next to its control while the tips store names it as the current one.
 * `Tip` compares its id with the current tip, and `usePresence` keeps it mounted a little longer
 * so that it can fade out. A press finishes the tip, which lets the store move on. Placement and
 * the pointer's shape come from `pointerPlace`.
 */
import { type ReactNode, useEffect, useState } from 'react'
import { Pressable, View } from 'react-native'
import Animated, { FadeIn } from 'react-native-reanimated'
import Svg, { Path } from 'react-native-svg'
import { StyleSheet } from 'react-native-unistyles'
import { covered } from '@/platform/covered'
import { Text } from '@/platform/text'
import { useSelector } from '@/store/hooks'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { commonStyles } from '@/ui/alwaysLight/styles'
import { Close } from '@/ui/icons/icons'
import { POINTER, pointerPlace, type TipAlign, type TipPosition } from './pointerPlace'
import { finishTip, selectCurrentTip, type TipId, tourOf } from './tips'

/**
 * Shared by the entry, the transition and the removal timer; a shorter timer would cut the fade
 * off.
 */
const FADE = 250 // ms
const fadeIn = FadeIn.duration(FADE)
const fade = { transitionProperty: 'opacity', transitionDuration: FADE } as const

/** Whether something is there, which stays while it fades out. */
function usePresence(isWanted: boolean) {
  const [isPresent, setPresent] = useState(isWanted)
  // Set during render rather than in an effect, so the hint mounts without first showing an empty
  // frame.
  if (isWanted && !isPresent) setPresent(true)
  useEffect(() => {
    if (isWanted) return
    // When a tip stops being wanted, it stays mounted for another 250 ms, during which its opacity
    // goes to 0.
    const removal = setTimeout(() => setPresent(false), FADE)
    // If the tip is wanted again within that time, the pending removal is cancelled and it stays.
    return () => clearTimeout(removal)
  }, [isWanted])
  return isPresent
}

interface TipProps {
  id: TipId
  text: string
  /** Over the foot of its area. */
  bottom: number
  /** Where the bubble stands from the control. */
  position?: TipPosition
  align?: TipAlign
  width?: number
  children?: ReactNode
}

/** A hint beside a control. It shows when its turn has come, until the user presses it. */
export function Tip({
  id,
  text,
  bottom,
  position = 'right',
  align = 'end',
  width = 150,
  children,
}: TipProps) {
  // Selects a yes or no instead of the current id, so the result stays the same while the turn
  // passes between other tips.
  const isCurrent = useSelector(state => selectCurrentTip(state) === id)
  const isPresent = usePresence(isCurrent)
  // Stops here only after the fade; until then the hint is drawn transparent and takes no presses.
  if (!isPresent) return null
  const { bubble, pointer, outline } = pointerPlace(position, align)
  return (
    <Animated.View
      entering={fadeIn}
      {...covered(!isCurrent)}
      pointerEvents={isCurrent ? 'auto' : 'none'}
      style={[styles.tip, fade, { bottom, opacity: isCurrent ? 1 : 0 }]}
    >
      <Pressable
        accessibilityRole="button"
        onPress={() => finishTip(id)}
        style={[styles.bubble, { width }, bubble]}
      >
        <View style={styles.row}>
          <View style={styles.texts}>
            <Text style={commonStyles.smallWhiteText}>{text}</Text>
            {children}
          </View>
          <Close width={20} height={20} color={fixedPalette.white} />
        </View>
        <Steps id={id} />
        <View style={[styles.pointer, pointer]}>
          <Svg width={POINTER} height={POINTER}>
            <Path d={outline} fill={fixedPalette.secondaryBlackTransparent} />
          </Svg>
        </View>
      </Pressable>
    </Animated.View>
  )
}

/**
 * One dot for each step of the tour, with the current step highlighted. A tip that stands alone
 * gets none.
 */
function Steps({ id }: { id: TipId }) {
  const tour = tourOf(id)
  if (tour.length < 2) return null
  return (
    <View style={styles.steps}>
      {tour.map(step => (
        <View key={step} style={[styles.step, step === id && styles.currentStep]} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  tip: { position: 'absolute', right: 10, zIndex: 2 },
  bubble: {
    padding: 10,
    paddingTop: 5,
    borderRadius: 5,
    backgroundColor: fixedPalette.secondaryBlackTransparent,
    _web: { backdropFilter: 'blur(6px)' },
  },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 5 },
  texts: { flex: 1 },
  steps: { flexDirection: 'row', justifyContent: 'center', gap: 5, marginTop: 5 },
  step: { width: 4, height: 4, borderRadius: 2, backgroundColor: fixedPalette.white },
  currentStep: { backgroundColor: fixedPalette.primary },
  pointer: { position: 'absolute' },
})
