/*
 * Shows a cached photo in a rounded frame of fixed ratio, with a skeleton above it until it has
 * loaded. The image's events drive one state, which decides about both the skeleton and the credit
 * line. The image stays mounted beneath the skeleton, since it has to be there to load. A static
 * version of the frame serves as placeholder for callers without data.
 */
import { useState } from 'react'
import { type ImageSourcePropType, Pressable, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { CachedImage } from '@/platform/images'
import { links } from '@/platform/links'
import { pressWithKey } from '@/ui/buttons/pressWithKey'
import { Skeleton, type SkeletonProps } from '@/ui/text/Skeleton'
import { B4 } from '@/ui/text/Type'

interface Frame {
  aspectRatio?: number
  squareCorners?: boolean
}

interface ThumbnailProps extends Frame {
  source?: ImageSourcePropType
  copyright?: string
  copyrightUrl?: string
  onLoad?: () => void
}

/** A photo with the name of its holder; a skeleton holds its place until it has loaded. */
export function Thumbnail({
  source,
  aspectRatio = 16 / 9,
  squareCorners = false,
  copyright,
  copyrightUrl,
  onLoad,
}: ThumbnailProps) {
  // Each load start goes back to `loading`, so a new source hides the old credit until its own
  // photo is there. After `failed` the skeleton stays but no longer moves.
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading')

  // The caller's `onLoad` runs only on success, after the state update has been requested.
  function loaded() {
    setState('loaded')
    onLoad?.()
  }

  return (
    <View style={styles.frame(aspectRatio, squareCorners)}>
      {source && (
        <View style={styles.photo}>
          <CachedImage
            source={source}
            contentFit="cover"
            style={styles.cover}
            onLoadStart={() => setState('loading')}
            onLoad={loaded}
            onError={() => setState('failed')}
          />
        </View>
      )}
      {(!source || state !== 'loaded') && (
        <View style={StyleSheet.absoluteFill}>
          <Skeleton animate={!!source && state === 'loading'} style={styles.cover} />
        </View>
      )}
      {!!copyright && state === 'loaded' && <Credit text={copyright} url={copyrightUrl} />}
    </View>
  )
}

// Uses the same frame style and the same defaults as the photo, so the layout does not jump when
// one replaces the other.
Thumbnail.Skeleton = ({
  aspectRatio = 16 / 9,
  squareCorners = false,
  ...props
}: Frame & Pick<SkeletonProps, 'width' | 'height' | 'animate'>) => (
  <Skeleton {...props} style={styles.frame(aspectRatio, squareCorners)} />
)

/**
 * Without an address the credit is plain text: no link role, no key handler, and the press is
 * disabled. That is why `open` may assert `url`. A refused or failed address is swallowed, and the
 * photo stays as it is.
 */
function Credit({ text, url }: { text: string; url?: string }) {
  // The address comes from outside: `links` refuses all but web addresses.
  const open = () => links.openUrl(url!).catch(() => {})
  return (
    <Pressable
      {...(url && pressWithKey('Enter', open))}
      accessibilityRole={url ? 'link' : undefined}
      disabled={!url}
      onPress={open}
      style={styles.credit}
    >
      <B4 color="background" numberOfLines={1} style={styles.creditText}>{`© ${text}`}</B4>
    </Pressable>
  )
}

const styles = StyleSheet.create(theme => ({
  // The ratio gives the height from the width, and clipping makes the photo and the skeleton
  // follow the rounded corners.
  frame: (aspectRatio: number, squareCorners: boolean) => ({
    aspectRatio,
    overflow: 'hidden',
    borderRadius: squareCorners ? 0 : theme.radius.image,
  }),
  // Browsers would drag the picture away when a carousel is swiped by mouse.
  photo: { width: '100%', height: '100%', pointerEvents: 'none' },
  cover: { width: '100%', height: '100%' },
  credit: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    maxWidth: '100%',
    paddingTop: theme.spacing.$4,
    paddingRight: theme.spacing.$4,
    paddingBottom: theme.spacing.$1,
    paddingLeft: theme.spacing.$2,
  },
  // The ground keeps the name legible on any photo.
  creditText: {
    paddingHorizontal: theme.spacing.$1,
    borderRadius: theme.radius.tag,
    backgroundColor: theme.colors.gray.$60,
  },
}))
