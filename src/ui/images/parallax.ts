/**
 * How large photos stand in a carousel of the given width, and how far the neighbours move towards the
 * centred one, which fills the width between the insets.
 */
export function parallax(width: number, inset: number, gap: number) {
  const scale = (width - 2 * inset) / width
  const adjacentScale = scale * 0.926
  return { scale, adjacentScale, offset: (width - width * adjacentScale) / 2 + inset - gap }
}
