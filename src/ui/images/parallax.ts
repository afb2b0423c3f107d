/**
 * How large photos stand in a carousel of the given width, and how far the neighbours move towards the
 * centred one, which fills the width between the insets.
 */
export function parallax(width: number, inset: number, gap: number) {
  const scale = (width - 2 * inset) / width
  const adjacentScale = scale * 0.926
  return { scale, adjacentScale, offset: (width - width * adjacentScale) / 2 + inset - gap }
}

/**
 * Where a row of photos comes to rest after a slow drag, and which photo stands there. An endless row counts its places
 * on beyond both ends.
 */
export function nearestPlace(offset: number, width: number, photos: number, isEndless: boolean) {
  'worklet'
  const nearest = Math.round(-offset / width)
  const place = isEndless ? nearest : Math.max(0, Math.min(photos - 1, nearest))
  return { place, photo: ((place % photos) + photos) % photos }
}
