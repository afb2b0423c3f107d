import { groundFile } from './files'

// The map library takes the whole name for the family, and reads weight and slope from its last word besides.
export const mapFonts = {
  regular: 'Noto Sans Regular',
  italic: 'Noto Sans Italic',
  medium: 'Noto Sans Medium',
  semiBold: 'Noto Sans SemiBold',
}
const faces = [
  { family: mapFonts.regular, file: '400-normal', weight: '400', style: 'normal' },
  { family: mapFonts.italic, file: '400-italic', weight: '400', style: 'italic' },
  { family: mapFonts.medium, file: '500-normal', weight: '500', style: 'normal' },
  { family: mapFonts.semiBold, file: '600-normal', weight: '600', style: 'normal' },
]
const scripts = [
  { name: 'latin', range: 'U+0000-00FF,U+2000-206F' },
  { name: 'latin-ext', range: 'U+0100-02FF,U+1E00-1EFF' },
]

let loaded: Promise<unknown> | undefined

/** The map draws each letter once and keeps it: names may show only after this has settled. It never rejects. */
export function loadMapFonts() {
  loaded ??= Promise.allSettled(
    faces.flatMap(({ family, file, weight, style }) =>
      scripts.map(({ name, range }) => {
        const address = `url(${groundFile(`fonts/noto-sans-${name}-${file}.woff2`)})`
        const face = new FontFace(family, address, { weight, style, unicodeRange: range })
        // The type leaves out that the page's fonts are a set.
        ;(document.fonts as unknown as Set<FontFace>).add(face)
        return face.load()
      }),
    ),
  )
  return loaded
}
