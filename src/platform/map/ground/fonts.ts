import { groundFile } from './files'

// The map library takes the whole name for the family, and reads weight and slope from its last word besides.
export const mapFonts = {
  regular: 'Noto Sans Regular',
  italic: 'Noto Sans Italic',
  medium: 'Noto Sans Medium',
  semiBold: 'Noto Sans SemiBold',
}

// The files hold the letters of the map's names and no others: scripts/basemap/letters.mjs cuts them out.
const faces = [
  { file: 'regular', family: mapFonts.regular, weight: '400', style: 'normal' },
  { file: 'italic', family: mapFonts.italic, weight: '400', style: 'italic' },
  { file: 'medium', family: mapFonts.medium, weight: '500', style: 'normal' },
  { file: 'semiBold', family: mapFonts.semiBold, weight: '600', style: 'normal' },
]

let loaded: Promise<unknown> | undefined

/** The map draws each letter once and keeps it: names may show only after this has settled. It never rejects. */
export function loadMapFonts() {
  loaded ??= Promise.allSettled(
    faces.map(({ file, family, weight, style }) => {
      const face = new FontFace(family, `url(${groundFile(`fonts/${file}.woff2`)})`, { weight, style })
      document.fonts.add(face)
      return face.load()
    }),
  )
  return loaded
}
