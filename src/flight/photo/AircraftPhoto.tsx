/*
 * Shows the photos of an aircraft, or a loader, a notice or nothing, depending on what is known
 * and whether loading is allowed. A single photo is drawn straight into a box and several go
 * through the swiper, both with the same picture function. The pictures report their height, their
 * failure and their loading back into the state here, which then decides the box's height, its
 * style and whether the notice shows.
 */
import { memo, type ReactNode, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { normalizeSource } from '@/api/parsers/pictures'
import type { Photo } from '@/contract/flightInfo'
import { t } from '@/i18n/i18n'
import { links } from '@/platform/links'
import { Text } from '@/platform/text'
import { Loader } from '@/ui/alwaysLight/components/Loader'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { Aircraft } from '@/ui/icons/icons'
import { getWindowWidth } from '@/ui/screen'
import { DynamicImage, UNKNOWN_HEIGHT } from './DynamicImage'
import { PhotoSwiper } from './PhotoSwiper'

interface AircraftPhotoProps {
  /** Missing while nobody knows whether there are any. */
  photos?: Photo[]
  /** Whether they may be loaded now. */
  loadPhoto: boolean
  /**
   * Draws just the first photo, however many there are.
   */
  single?: boolean
  /**
   * Changes only the height held before a picture is measured: 210 in place of 220.
   */
  fullScreen?: boolean
  width?: number
  /**
   * Wins over the measured height, so the box does not move when a picture arrives.
   */
  height?: number
  style?: StyleProp<ViewStyle>
  /**
   * Replaces the other style once a picture has loaded, rather than adding to it; left out, the
   * style stays the same.
   */
  styleLoaded?: StyleProp<ViewStyle>
  showNoPhoto?: boolean
  showCopyright?: boolean
  theme?: 'dark' | 'light'
}

/** The photos of an aircraft with the names of their photographers. Its colours are those of the older screens. */
export const AircraftPhoto = memo(function AircraftPhoto({
  photos,
  loadPhoto,
  single = false,
  fullScreen = false,
  width = getWindowWidth(),
  height,
  style,
  styleLoaded = style,
  showNoPhoto = false,
  showCopyright = true,
  theme = 'dark',
}: AircraftPhotoProps) {
  const [hasFailed, setFailed] = useState(false)
  const [isLoaded, setLoaded] = useState(false)
  // Stays undefined until a picture is measured. At a width of 400, a photo of 800 by 600 reports
  // 400 * 600 / 800 = 300, and the box goes from 220 to 300 unless a height was given.
  const [ownHeight, setOwnHeight] = useState<number>()
  const unknown = fullScreen ? 210 : UNKNOWN_HEIGHT
  const isLight = theme === 'light'

  const box = (content: ReactNode, boxHeight = height ?? unknown, backgroundColor?: string) => (
    <View
      style={[
        styles.box,
        {
          width,
          height: boxHeight,
          backgroundColor: backgroundColor ?? fixedPalette[isLight ? 'lighterGray' : 'secondaryBlack'],
        },
        isLoaded ? styleLoaded : style,
      ]}
    >
      {content}
    </View>
  )
  const picture = (photo: Photo, setHeight: (height: number) => void) => (
    <>
      <DynamicImage
        width={width}
        height={height}
        src={normalizeSource(photo.th) ?? ''}
        setContainerHeight={setHeight}
        setPhotoError={setFailed}
        handleHasLoaded={() => setLoaded(true)}
      />
      {showCopyright && photo.phu && <Credit name={photo.phu} page={photo.ph} />}
    </>
  )

  const [first] = photos ?? []
  // An empty list is an answer and brings the notice; a missing list is not, and goes on to the
  // next check.
  if (showNoPhoto && (hasFailed || (photos && !first)))
    return box(
      <NoPhoto width={width} isLight={isLight} />,
      undefined,
      isLight ? undefined : fixedPalette.black,
    )
  // With showNoPhoto an empty list has returned above, so the loader here stands for a list that
  // is still missing.
  if (!first) return showNoPhoto && loadPhoto ? box(<Loader size="large" />) : null
  const photoHeight = height ?? ownHeight ?? unknown
  // Several photos also come this way while loading is not allowed, so the swiper and its pictures
  // are mounted only afterwards.
  if (single || photos?.length === 1 || !loadPhoto) {
    if (!first.th) return null
    return loadPhoto ? box(picture(first, setOwnHeight), photoHeight) : box(<Loader size="large" />)
  }
  return box(
    <PhotoSwiper photos={photos!} size={{ width, height: photoHeight }} onHeight={setOwnHeight}>
      {picture}
    </PhotoSwiper>,
    photoHeight,
  )
})

function Credit({ name, page }: { name: string; page?: string }) {
  // The assertion holds because this handler is passed on only when there is a page. A link that
  // fails to open is ignored, so the rejection does not go unhandled.
  const open = () => links.openUrl(page!).catch(() => {})
  return (
    <Text role={page ? 'link' : undefined} onPress={page ? open : undefined} style={styles.credit}>
      {`© ${name}`}
    </Text>
  )
}

const NoPhoto = ({ width, isLight }: { width: number; isLight: boolean }) => {
  const color = isLight ? fixedPalette.darkGray : '#C4C4C4'
  return (
    <>
      <Aircraft width={48} height={48} color={color} />
      <Text style={[styles.noPhoto, { color, fontSize: width < 200 ? 10 : 14 }]}>
        {t('noPhotoAvailable')}
      </Text>
    </>
  )
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  noPhoto: { fontFamily: 'Kelson-Medium' },
  credit: {
    position: 'absolute',
    left: 8,
    bottom: 4,
    fontFamily: 'PTSans-Regular',
    fontSize: 12,
    color: fixedPalette.white,
    textShadowColor: fixedPalette.secondaryBlack,
    textShadowRadius: 3,
  },
})
