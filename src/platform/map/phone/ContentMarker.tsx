import { type Ref, type RefObject, useEffect, useImperativeHandle, useRef } from 'react'
import { View } from 'react-native'
import type { MapMarkerProps } from 'react-native-maps'
import { device } from '@/platform/device'
import { BOTTOM_CENTER } from '@/platform/map/markers'
import type { MarkerHandle, MarkerProps } from '@/platform/map/types'
import { NativeMarker } from './NativeMarker'

interface Props extends Omit<MarkerProps, 'image' | 'onPress'> {
  ref?: Ref<MarkerHandle>
  isPressable: boolean
  onTouch(touch: Parameters<NonNullable<MapMarkerProps['onPress']>>[0]['nativeEvent']): void
}

/**
 * A marker with content of its own. The systems measure one by its first child, and show a pin where it has none: one
 * view that is always there holds all.
 */
export function ContentMarker({ ref, isPressable, onTouch, tracksViewChanges = false, ...props }: Props) {
  const marker = useRef<MarkerHandle>(null)
  useImperativeHandle(ref, () => marker.current!)
  useRedraws(marker, tracksViewChanges)

  const { children, anchor, rotation, centerOffset: _forPictures, ...others } = props
  const isApple = device.os === 'ios'
  return (
    <NativeMarker
      key={props.zIndex} // a marker's order counts only when it is made
      ref={marker as never}
      {...others}
      {...(!isApple && { anchor, rotation })}
      tracksViewChanges={false}
      onPress={({ nativeEvent }) => onTouch(nativeEvent)}
    >
      {isApple && !isPressable ? (
        <Anchored anchor={anchor} rotation={rotation}>
          {children}
        </Anchored>
      ) : (
        <View collapsable={false}>{children}</View>
      )}
    </NativeMarker>
  )
}

/**
 * Apple's map puts the middle of a marker on its place, and turns none. A view without a size stands there exactly, and
 * holds the content by its anchor. Touches go through it: what takes some stands with its middle on its place.
 */
const Anchored = ({
  anchor = BOTTOM_CENTER,
  rotation = 0,
  children,
}: Pick<MarkerProps, 'anchor' | 'rotation' | 'children'>) => (
  <View collapsable={false} style={{ transform: [{ rotate: `${rotation}deg` }] }}>
    <View
      style={{
        position: 'absolute',
        transform: [{ translateX: `${-100 * anchor.x}%` }, { translateY: `${-100 * anchor.y}%` }],
      }}
    >
      {children}
    </View>
  </View>
)

const REDRAW = 50 // ms

/** Android shows a picture of the content. Its own way to renew it stops after a few times. */
function useRedraws(marker: RefObject<MarkerHandle | null>, isWanted: boolean) {
  useEffect(() => {
    if (!isWanted || device.os !== 'android') return
    const timer = setInterval(() => marker.current?.redraw(), REDRAW)
    return () => clearInterval(timer)
  }, [marker, isWanted])
}
