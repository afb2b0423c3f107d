import { type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import { View } from 'react-native'
import Animated from 'react-native-reanimated'

const duration = 325
const settled = 500

interface UnfoldingProps {
  isOpen: boolean
  /** Called once the opened content stands still. */
  onOpened(): void
  children: ReactNode
}

/** Slides its content open and shut. What is shut is not there for keyboards and screen readers either. */
export function Unfolding({ isOpen, onOpened, children }: UnfoldingProps) {
  const [height, setHeight] = useState(0)
  const [isClosing, setClosing] = useState(false)
  const reportOpened = useEffectEvent(onOpened)

  useEffect(() => {
    if (!isOpen) return
    const timer = setTimeout(() => reportOpened(), settled)
    return () => {
      clearTimeout(timer)
      setClosing(true)
    }
  }, [isOpen])

  useEffect(() => {
    if (!isClosing) return
    const timer = setTimeout(setClosing, duration, false)
    return () => clearTimeout(timer)
  }, [isClosing])

  if (!isOpen && !isClosing) return null
  return (
    <Animated.View
      style={{
        height: isOpen ? height : 0,
        overflow: 'hidden',
        transitionProperty: 'height',
        transitionDuration: duration,
        transitionTimingFunction: 'linear',
      }}
    >
      <View
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={{ position: 'absolute', left: 0, right: 0 }}
      >
        {children}
      </View>
    </Animated.View>
  )
}
