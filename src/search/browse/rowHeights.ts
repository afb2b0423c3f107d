const SPACE = 8 // below each row
const FRAME = 18 // border and padding of a row's box
const LINE_GAP = 4

// The heights of the rows of long lists, which have to be known before they are drawn. Only lines of text grow
// with the size of the system's text.
export const titleHeight = (fontScale: number) => 16 + 19.2 * fontScale + SPACE
export const countryHeight = (fontScale: number) => FRAME + 16 + 25.6 * fontScale + SPACE
export const airportHeight = (fontScale: number) => FRAME + LINE_GAP + (25.6 + 19.2) * fontScale + SPACE
export const airlineHeight = (fontScale: number) => FRAME + LINE_GAP + 18 + 25.6 * fontScale + SPACE
