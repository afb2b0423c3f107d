/*
 * Shows logos, flight numbers, loaders, thumbnails and carousels. The sample photos and the logo
 * are SVG drawings made here and packed into data URIs, so these pictures need no network. One
 * helper draws them all, and only colours and size differ.
 */
import type { AircraftPicture } from '@/api/parsers/flightRecord'
import { Example, Section } from '@/ui/gallery/Section'
import { AircraftPlaceholder } from '@/ui/images/AircraftPlaceholder'
import { AirlineLogo } from '@/ui/images/AirlineLogo'
import { Carousel } from '@/ui/images/Carousel'
import { FlightNumber } from '@/ui/images/FlightNumber'
import { Loader } from '@/ui/images/Loader'
import { Thumbnail } from '@/ui/images/Thumbnail'
import { Flex } from '@/ui/layout/Flex'

/**
 * The markup must be encoded because a raw # would start the URL fragment and cut the picture off
 * there: '#8fbfe0' becomes '%238fbfe0'. With 'slice' the 16 by 9 drawing is scaled until it covers
 * the whole size. For the 64 by 64 logo the scale is 64 / 9, about 7.1, so the drawing is some 114
 * wide and its sides are cropped.
 */
const picture = (sky: string, ground: string, width: number, height: number) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 16 9" preserveAspectRatio="xMidYMid slice"><path fill="${sky}" d="M0 0h16v9H0z"/><path fill="${ground}" d="M0 7l5-3 4 2 3-1 4 2v2H0z"/></svg>`,
  )}`

/**
 * TypeScript sees the inner pairs as string arrays, so the ! asserts that both colours are there;
 * a new row needs both. At 1600 by 900 the picture has the drawing's own 16:9 shape and nothing is
 * cropped.
 */
const photos: AircraftPicture[] = [
  ['#8fbfe0', '#3c6232'],
  ['#f0b27a', '#513252'],
  ['#c8d6e5', '#576574'],
].map(([sky, ground], index) => ({
  imageUrl: picture(sky!, ground!, 1600, 900),
  copyright: `Photographer ${index + 1}`,
  copyrightUrl: index === 0 ? 'https://example.org' : '',
}))
const logo = picture('#CC281F', '#FCFCFC', 64, 64)

/**
 * The row of small thumbnails covers a source that holds no real PNG, no source at all, and the
 * skeleton. A grow of 1 with a basis of 0 gives the three equal widths whatever they contain. The
 * second carousel gets a single image.
 */
export function Images() {
  return (
    <Section title="Images and logos">
      <Example name="AirlineLogo">
        {(['xs', 'sm', 'md', 'lg', 'xl'] as const).map(size => (
          <AirlineLogo key={size} logoUrl={logo} size={size} />
        ))}
      </Example>
      <Example name="FlightNumber">
        <FlightNumber imageUrl={logo} title="lx38" />
        <FlightNumber />
      </Example>
      <Example name="Loader">
        <Loader />
        <Loader color="status.red" size="large" />
        <Loader color="#A0A0A0" size={24} />
      </Example>
      <Example name="Thumbnail" column>
        <Thumbnail
          source={{ uri: photos[0]!.imageUrl }}
          copyright="A name"
          copyrightUrl="https://example.org"
        />
        <Flex row gap="$2">
          {[{ source: { uri: 'data:image/png;base64,broken' } }, {}].map((props, index) => (
            <Flex key={String(index)} grow={1} basis={0}>
              <Thumbnail {...props} aspectRatio={3 / 2} squareCorners={index === 1} />
            </Flex>
          ))}
          <Flex grow={1} basis={0}>
            <Thumbnail.Skeleton aspectRatio={3 / 2} />
          </Flex>
        </Flex>
      </Example>
      <Example name="AircraftPlaceholder" column>
        <AircraftPlaceholder />
      </Example>
      <Example name="Carousel" column>
        <Carousel images={photos} />
        <Carousel images={photos.slice(0, 1)} aspectRatio={3} />
      </Example>
    </Section>
  )
}
