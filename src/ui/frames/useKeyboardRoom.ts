import { useEffect, useState } from 'react'
import { Keyboard, type KeyboardEvent, type ScrollViewProps } from 'react-native'
import { isIOS } from '@/ui/screen'

/** How much of the window a phone's keyboard covers, in points; Android counts from above the system's bar. */
function useKeyboardHeight() {
  const [height, setHeight] = useState(0)
  useEffect(() => {
    const follow = (event: KeyboardEvent, covered: number) => {
      Keyboard.scheduleLayoutAnimation(event)
      setHeight(covered)
    }
    const [shows, hides] = isIOS
      ? (['keyboardWillShow', 'keyboardWillHide'] as const)
      : (['keyboardDidShow', 'keyboardDidHide'] as const)
    const listeners = [
      Keyboard.addListener(shows, event => follow(event, event.endCoordinates.height)),
      Keyboard.addListener(hides, event => follow(event, 0)),
    ]
    return () => {
      for (const listener of listeners) listener.remove()
    }
  }, [])
  return height
}

type KeyboardRoom = Pick<
  ScrollViewProps,
  'automaticallyAdjustKeyboardInsets' | 'style' | 'contentContainerStyle'
>

/**
 * Keeps a scroll view that reaches down to the window's edge clear of the phone's keyboard, which covers it. Both
 * systems then scroll to the field that has the focus.
 */
export function useKeyboardRoom(): KeyboardRoom {
  const height = useKeyboardHeight()
  const room = height ? { marginBottom: height } : undefined
  // iOS lengthens the way that can be scrolled; what fills the page has to become shorter.
  return isIOS ? { automaticallyAdjustKeyboardInsets: true, contentContainerStyle: room } : { style: room }
}
