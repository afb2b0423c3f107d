import { useState } from 'react'
import { CachedImage } from '@/platform/images'

export const UNKNOWN_HEIGHT = 220

interface DynamicImageProps {
  width: number
  height?: number
  src: string
  setContainerHeight?(height: number): void
  setPhotoError?(hasFailed: boolean): void
  handleHasLoaded?(): void
}

/** A picture as high as its shape asks for, or within the given height. It is not seen before its size is known. */
export function DynamicImage({
  width,
  height,
  src,
  setContainerHeight,
  setPhotoError,
  handleHasLoaded,
}: DynamicImageProps) {
  const [ownHeight, setOwnHeight] = useState(0)

  function settle(newHeight: number, hasFailed: boolean) {
    setOwnHeight(newHeight)
    setContainerHeight?.(newHeight)
    setPhotoError?.(hasFailed)
  }

  return (
    <CachedImage
      source={{ uri: src }}
      contentFit={height && ownHeight <= height ? 'contain' : 'cover'}
      style={{ width, height: height ?? ownHeight, opacity: ownHeight ? 1 : 0 }}
      onLoad={size => {
        handleHasLoaded?.()
        settle((width * size.height) / size.width, false)
      }}
      onError={() => settle(height ?? UNKNOWN_HEIGHT, true)}
    />
  )
}
