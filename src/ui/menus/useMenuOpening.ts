import { useRef, useState } from 'react'
import type { View } from 'react-native'
import { UnistylesRuntime } from 'react-native-unistyles'
import { device } from '@/platform/device'
import { isIOS } from '@/ui/screen'
import type { Space, Trigger } from './menuPlace'

/**
 * Opens a menu beside its trigger. It is open from the press on, to take back and Escape, and has its place a moment
 * later, when the trigger has been measured.
 */
export function useMenuOpening<Place>(placeBeside: (trigger: Trigger, space: Space) => Place) {
  const trigger = useRef<View>(null)
  const [isOpen, setOpen] = useState(false)
  const [place, setPlace] = useState<Place>()

  function open() {
    setPlace(undefined)
    setOpen(true)
    trigger.current?.measureInWindow((x, y, width, height) => {
      const inset = isIOS ? 0 : UnistylesRuntime.insets.top
      setPlace(placeBeside({ x, y, width, height }, { ...device.window(), inset }))
    })
  }

  return { trigger, isOpen, place, open, close: () => setOpen(false) }
}
