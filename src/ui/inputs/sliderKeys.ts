/*
 * Turns key presses and screen reader actions into calls of `moveTo`. Both ask `current` for the
 * value at the time of the event, so several presses add up, and both pass their target through
 * `move`, which puts it on a step and within the range.
 */
import type { AccessibilityActionEvent } from 'react-native'
import type { KeyPress } from '@/ui/buttons/pressWithKey'

interface Range {
  min: number
  max: number
  step: number
}

/** Moves a slider by keys in a browser and by the screen reader's gestures on phones. */
export function sliderKeys(
  current: () => number,
  { min, max, step }: Range,
  moveTo: (value: number) => void,
) {
  const move = (value: number) => {
    // Steps count from `min`, not from 0: with min 5 and step 10 the value 22 is 1.7 steps up,
    // rounds to 2 and gives 25.
    const onStep = min + Math.round((value - min) / step) * step
    // The limits come after the rounding, which can pass them: with min 0, max 10 and step 4 the
    // value 10 rounds to 12 and is cut back to 10.
    moveTo(Math.min(Math.max(onStep, min), max))
  }
  const keys: Record<string, () => void> = {
    ArrowRight: () => move(current() + step),
    ArrowUp: () => move(current() + step),
    ArrowLeft: () => move(current() - step),
    ArrowDown: () => move(current() - step),
    PageUp: () => move(current() + 10 * step),
    PageDown: () => move(current() - 10 * step),
    Home: () => move(min),
    End: () => move(max),
  }
  return {
    tabIndex: 0 as const,
    onKeyDown(event: KeyPress) {
      const press = keys[event.key]
      // Keys without an entry, such as Tab, keep what the browser does with them.
      if (!press) return
      event.preventDefault()
      press()
    },
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction({ nativeEvent }: AccessibilityActionEvent) {
      move(current() + (nativeEvent.actionName === 'increment' ? step : -step))
    },
  }
}
