import { useContext } from 'react'
import { Image, type ImageRequireSource } from 'react-native'
import { type MapMarkerProps, Marker as NativeMarker } from 'react-native-maps'
import { device } from '@/platform/device'
import { isCoordinate } from '@/platform/map/geo/mercator'
import { BOTTOM_CENTER } from '@/platform/map/markers'
import type { MarkerComponent, MarkerProps } from '@/platform/map/types'
import { PolygonsContext } from './polygons'

export const Marker: MarkerComponent = ({ ref, onPress, ...props }) => {
  const polygons = useContext(PolygonsContext)
  if (!isCoordinate(props.coordinate)) return null

  const press: MapMarkerProps['onPress'] = ({ nativeEvent: { position, coordinate } }) => {
    const scale = device.os === 'ios' ? device.window().scale : 1
    if (onPress) onPress({ x: (position?.x ?? 0) * scale, y: (position?.y ?? 0) * scale })
    else if (device.os === 'android' && !props.title) polygons.press(coordinate)
  }

  return (
    <NativeMarker
      ref={ref as never}
      {...(device.os === 'ios' && props.image ? turnedPicture(props) : props)}
      image={device.os === 'ios' ? undefined : (props.image as ImageRequireSource)}
      onPress={press}
    />
  )
}

// Apple's map turns no pictures and knows no anchor: the picture becomes a turned child, moved by the anchor.
function turnedPicture({ image, rotation = 0, anchor = BOTTOM_CENTER, centerOffset, ...props }: MarkerProps) {
  const { width = 0, height = 0 } = Image.resolveAssetSource(image as ImageRequireSource) ?? {}
  return {
    ...props,
    centerOffset: centerOffset ?? { x: (0.5 - anchor.x) * width, y: (0.5 - anchor.y) * height },
    children: <Image source={image} style={{ width, height, transform: [{ rotate: `${rotation}deg` }] }} />,
  }
}
