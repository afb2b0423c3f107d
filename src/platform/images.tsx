/*
 * Fetches pictures ahead of need and shows them through expo-image inside a frame that cuts off
 * what overflows. Each new source is reported as started, then once as loaded or failed, whichever
 * comes first.
 */
import { Image } from 'expo-image'
import { useEffectEvent, useLayoutEffect, useRef } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { CachedImageProps, Images } from './capabilities'

export const images: Images = {
  preload(urls) {
    for (const url of urls) Image.prefetch(url).catch(() => {})
  },
}

export function CachedImage({ source, contentFit, style, onLoadStart, onLoad, onError }: CachedImageProps) {
  // Sources are compared by their text, so an equal object made anew in a render starts nothing.
  // Without a source the name is undefined, and no start is reported.
  const name = JSON.stringify(source)
  const settled = useRef('')
  const start = useEffectEvent(() => onLoadStart?.())
  useLayoutEffect(() => {
    if (name) start()
  }, [name])

  // The view may report a picture again, when it grows for instance.
  function settle(report: () => void) {
    if (settled.current === name) return
    settled.current = name
    report()
  }

  return (
    <View style={[styles.frame, style as StyleProp<ViewStyle>]}>
      <Image
        source={source as number}
        contentFit={contentFit}
        loading="eager"
        accessibilityLabel="" // browsers would read out the address
        transition={null}
        style={StyleSheet.absoluteFill}
        onLoad={({ source: { width, height } }) => settle(() => onLoad?.({ width, height }))}
        onError={() => settle(() => onError?.())}
      />
    </View>
  )
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } })
