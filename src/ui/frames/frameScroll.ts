import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { useTopBarShadow } from './topBarShadow'

type ScrollListener = (event: NativeSyntheticEvent<NativeScrollEvent>) => void

/** The frame's top bar casts its shadow while the content is scrolled away from its top. */
export function useFrameScroll(onScroll?: ScrollListener): ScrollListener {
  const { setTopBarShadow } = useTopBarShadow()
  return event => {
    setTopBarShadow(event.nativeEvent.contentOffset.y > 0)
    onScroll?.(event)
  }
}
