import { type CarouselProps, PhotoCarousel } from './PhotoCarousel'
import { Thumbnail } from './Thumbnail'

/** Photos to swipe through, with the neighbours of the centred one showing at its sides. */
export function Carousel(props: CarouselProps) {
  const { images, aspectRatio = 16 / 9 } = props
  const [first] = images
  if (images.length === 1 && first)
    return (
      <Thumbnail
        source={{ uri: first.imageUrl }}
        aspectRatio={aspectRatio}
        copyright={first.copyright}
        copyrightUrl={first.copyrightUrl}
      />
    )
  return <PhotoCarousel {...props} />
}
