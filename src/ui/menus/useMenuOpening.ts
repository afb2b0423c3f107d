import { useRef, useState } from 'react'
import type { View } from 'react-native'
import type { Size } from '@/platform/capabilities'
import { device } from '@/platform/device'
import { findInWindow } from '@/platform/findInWindow'
import type { Trigger } from './menuPlace'

/**
 * Opens a menu beside its trigger. It is open from the press on, to take back and Escape, and has its place a moment
 * later, when the trigger has been measured.
 */
export function useMenuOpening<Place>(placeBeside: (trigger: Trigger, space: Size) => Place) {
  const trigger = useRef<View>(null)
  const [isOpen, setOpen] = useState(false)
  const [place, setPlace] = useState<Place>()

  function open() {
    setPlace(undefined)
    setOpen(true)
    if (trigger.current)
      findInWindow(trigger.current, button => setPlace(placeBeside(button, device.window())))
  }

  return { trigger, isOpen, place, open, close: () => setOpen(false) }
}
