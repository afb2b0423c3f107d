import { groundFile } from './files'

// The map library takes the whole name for the family, and reads weight and slope from its last word besides.
export const mapFonts = {
  regular: 'Noto Sans Regular',
  italic: 'Noto Sans Italic',
  medium: 'Noto Sans Medium',
  semiBold: 'Noto Sans SemiBold',
}

const LATIN = { name: 'latin', range: 'U+0000-00FF,U+2000-206F' }
const EXTENDED = { name: 'latin-ext', range: 'U+0100-02FF,U+1E00-1EFF' } // only places have such letters

const faces = [
  { family: mapFonts.regular, weight: '400', style: 'normal', scripts: [LATIN, EXTENDED] },
  { family: mapFonts.italic, weight: '400', style: 'italic', scripts: [LATIN] },
  { family: mapFonts.medium, weight: '500', style: 'normal', scripts: [LATIN, EXTENDED] },
  { family: mapFonts.semiBold, weight: '600', style: 'normal', scripts: [LATIN] },
]

let loaded: Promise<unknown> | undefined

/** The map draws each letter once and keeps it: names may show only after this has settled. It never rejects. */
export function loadMapFonts() {
  loaded ??= Promise.allSettled(
    faces.flatMap(({ family, weight, style, scripts }) =>
      scripts.map(({ name, range }) => {
        const address = `url(${groundFile(`fonts/noto-sans-${name}-${weight}-${style}.woff2`)})`
        const face = new FontFace(family, address, { weight, style, unicodeRange: range })
        // The type leaves out that the page's fonts are a set.
        ;(document.fonts as unknown as Set<FontFace>).add(face)
        return face.load()
      }),
    ),
  )
  return loaded
}
