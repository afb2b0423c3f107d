/*
 * Draws the bar as a marker with an image instead of a child element. Bars of equal size share one
 * picture, kept for as long as the module lives.
 */
import { Marker } from '@/platform/map/MapView'
import { picture } from '@/ui/pictures/picture'
import { barPlace, type RunwayBarProps, runwayColor } from './runwayLook'

const pictures = new Map<string, ReturnType<typeof picture>>()

// A view of a large city has hundreds of them, too many for elements of the page.
function pictureOf(width: number, height: number) {
  // Also the key of the map, so whatever changes the picture from call to call must be part of it.
  const file = `runway-bar-${width}-${height}`
  const known = pictures.get(file)
  if (known) return known
  const svg = () =>
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><rect width="${width}" height="${height}" rx="1" fill="${runwayColor}"/></svg>`
  const made = picture({ file, width, height, svg })
  pictures.set(file, made)
  return made
}

export const RunwayBar = ({ coordinate, rotation, length, thickness }: RunwayBarProps) => (
  <Marker {...barPlace} coordinate={coordinate} rotation={rotation} image={pictureOf(length, thickness)} />
)
