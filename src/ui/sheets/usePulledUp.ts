import { useState } from 'react'
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

/**
 * Whether a sheet has been pulled up, by what the user sees of it: the sheet's component keeps some moves to itself,
 * such as those with a change of the window's height.
 */
export function usePulledUp(sheet: SharedValue<number>) {
  const [isUp, setUp] = useState(false)
  useAnimatedReaction(
    () => {
      const index = sheet.get()
      return index > 0.99 ? 'up' : index < 0.01 ? 'down' : 'between'
    },
    (now, before) => {
      if (now !== before && now !== 'between') scheduleOnRN(setUp, now === 'up')
    },
  )
  return isUp
}
