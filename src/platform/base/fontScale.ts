/** Smaller letters than these, as a share of the usual ones, are hard to read. */
export const MIN_FONT_SCALE = 0.75
