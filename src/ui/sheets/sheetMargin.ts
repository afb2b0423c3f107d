const WIDEST = 560 // points; in a wider sheet the ends of a row would lie too far apart

/** What stays free at each side of a sheet in an area of the given width. */
export const sheetMargin = (areaWidth: number) => Math.max(0, (areaWidth - WIDEST) / 2)
