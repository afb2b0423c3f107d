/*
 * Draws a marker on a phone's map, by one of two ways. Without an image, the content goes to
 * `ContentMarker`; with one, the native marker shows the picture, which Apple's map gets as a
 * child view. Touches from both ways end in the shared touches context, along with the marker's
 * `onPress` and `title`.
 */
import { useContext } from 'react'
import { Image, type ImageRequireSource } from 'react-native'
import type { Size } from '@/platform/capabilities'
import { device } from '@/platform/device'
import { isCoordinate } from '@/platform/map/geo/mercator'
import { BOTTOM_CENTER } from '@/platform/map/markers'
import type { MarkerComponent, MarkerProps } from '@/platform/map/types'
import { ContentMarker } from './ContentMarker'
import { NativeMarker, onGlobe } from './NativeMarker'
import { TouchesContext } from './touches'

export const Marker: MarkerComponent = ({ ref, onPress, ...given }) => {
  const touches = useContext(TouchesContext)
  // An unreadable coordinate takes the marker off the map. This stands after the hook, which has
  // to run in every render.
  if (!isCoordinate(given.coordinate)) return null

  const props = { ...given, coordinate: onGlobe(given.coordinate) }
  const { image, title, zIndex } = props
  const heard = (touch: Parameters<typeof touches.onMarker>[0]) => touches.onMarker(touch, { onPress, title })
  if (!image) return <ContentMarker ref={ref} {...props} isPressable={!!(onPress || title)} onTouch={heard} />

  const isApple = device.os === 'ios'
  const { width, height } = isApple ? sizeOf(image as ImageRequireSource) : noSize
  return (
    <NativeMarker
      // Both systems take in the order of a marker only when it is made, and Apple's also its size.
      key={`${zIndex} ${width} ${height}`}
      ref={ref as never}
      {...(isApple ? turnedPicture(props, { width, height }) : props)}
      image={isApple ? undefined : (image as ImageRequireSource)}
      onPress={({ nativeEvent }) => heard(nativeEvent)}
    />
  )
}

/**
 * Elsewhere than on Apple's map the size in the key stays 0, so that a new picture does not make
 * the marker anew.
 */
const noSize = { width: 0, height: 0 }
const sizes = new Map<ImageRequireSource, Size>()

function sizeOf(image: ImageRequireSource): Size {
  const known = sizes.get(image)
  if (known) return known
  // An image that cannot be resolved counts as 0 by 0, and is remembered so.
  const { width = 0, height = 0 } = Image.resolveAssetSource(image) ?? {}
  sizes.set(image, { width, height })
  return { width, height }
}

// Apple's map turns no pictures and knows no anchor: the picture becomes a turned child, moved by the anchor.
function turnedPicture(
  { image, rotation = 0, anchor = BOTTOM_CENTER, centerOffset, ...props }: MarkerProps,
  { width, height }: Size,
) {
  // A picture of 32 by 40 with its anchor at the bottom center moves by 0, -20: up by half its
  // height, so that its foot stands on the place. A `centerOffset` that is given goes first.
  return {
    ...props,
    centerOffset: centerOffset ?? { x: (0.5 - anchor.x) * width, y: (0.5 - anchor.y) * height },
    children: <Image source={image} style={{ width, height, transform: [{ rotate: `${rotation}deg` }] }} />,
  }
}
