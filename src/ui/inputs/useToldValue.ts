import { useState } from 'react'
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

/** Where a thumb is that its owner moves without drawing the slider. Screen readers hear of whole steps. */
export function useToldValue(progress: SharedValue<number>, step: number) {
  const [told, setTold] = useState(() => progress.get())
  useAnimatedReaction(
    () => Math.round(progress.get() / step) * step,
    (now, before) => {
      if (now !== before) scheduleOnRN(setTold, now)
    },
  )
  return told
}
