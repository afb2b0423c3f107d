/*
 * Mounts its content on opening, slides it by animating the height, and unmounts it after the
 * closing slide. Each change of isOpen starts one timer, which either reports the opening or
 * removes the content.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import { View } from 'react-native'
import Animated from 'react-native-reanimated'

const duration = 325
/**
 * Longer than the slide, which can begin only after the content has been measured.
 */
const settled = 500

interface UnfoldingProps {
  isOpen: boolean
  /** Called once the opened content stands still. */
  onOpened(): void
  children: ReactNode
}

/** Slides its content open and shut. What is shut is not there for keyboards and screen readers either. */
export function Unfolding({ isOpen, onOpened, children }: UnfoldingProps) {
  const [isPresent, setPresent] = useState(isOpen)
  // Set while rendering, so React renders again at once with the content present.
  if (isOpen && !isPresent) setPresent(true)

  // Calls the latest onOpened without restarting the timer when that prop changes.
  const reportOpened = useEffectEvent(onOpened)
  useEffect(() => {
    const timer = isOpen ? setTimeout(() => reportOpened(), settled) : setTimeout(setPresent, duration, false)
    // Opening again within 325 ms cancels the pending removal.
    return () => clearTimeout(timer)
  }, [isOpen])

  return isPresent ? <Slide isOpen={isOpen}>{children}</Slide> : null
}

function Slide({ isOpen, children }: Pick<UnfoldingProps, 'isOpen' | 'children'>) {
  // The content is positioned absolutely, so it is measured at full height even while the outer
  // view is at 0.
  const [height, setHeight] = useState(0)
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
