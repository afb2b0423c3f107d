type Letters = 'latin' | 'latinExtended' | 'cyrillic'

const ranges: Record<Letters, string> = {
  latin:
    'U+0000-00FF,U+0131,U+0152-0153,U+02BB-02BC,U+02C6,U+02DA,U+02DC,U+2000-206F,U+20AC,U+2122,U+2191,U+2193,U+2212,U+2215,U+FEFF,U+FFFD',
  latinExtended:
    'U+0100-0130,U+0132-0151,U+0154-02BA,U+02BD-02C5,U+02C7-02CC,U+02CE-02D7,U+02DD-02FF,U+1E00-1E9F,U+1EF2-1EFF,U+20A0-20AB,U+20AD-20C0,U+2113',
  cyrillic: 'U+0400-045F,U+0490-0491,U+04B0-04B1,U+2116',
}

const faces: Record<string, Record<Letters, string>> = {
  'FiraSans-Regular': {
    latin: require('@fontsource/fira-sans/files/fira-sans-latin-400-normal.woff2'),
    latinExtended: require('@fontsource/fira-sans/files/fira-sans-latin-ext-400-normal.woff2'),
    cyrillic: require('@fontsource/fira-sans/files/fira-sans-cyrillic-400-normal.woff2'),
  },
  'FiraSans-Medium': {
    latin: require('@fontsource/fira-sans/files/fira-sans-latin-500-normal.woff2'),
    latinExtended: require('@fontsource/fira-sans/files/fira-sans-latin-ext-500-normal.woff2'),
    cyrillic: require('@fontsource/fira-sans/files/fira-sans-cyrillic-500-normal.woff2'),
  },
  'FiraSans-SemiBold': {
    latin: require('@fontsource/fira-sans/files/fira-sans-latin-600-normal.woff2'),
    latinExtended: require('@fontsource/fira-sans/files/fira-sans-latin-ext-600-normal.woff2'),
    cyrillic: require('@fontsource/fira-sans/files/fira-sans-cyrillic-600-normal.woff2'),
  },
  'FiraSans-Bold': {
    latin: require('@fontsource/fira-sans/files/fira-sans-latin-700-normal.woff2'),
    latinExtended: require('@fontsource/fira-sans/files/fira-sans-latin-ext-700-normal.woff2'),
    cyrillic: require('@fontsource/fira-sans/files/fira-sans-cyrillic-700-normal.woff2'),
  },
  'FiraCode-Medium': {
    latin: require('@fontsource/fira-code/files/fira-code-latin-500-normal.woff2'),
    latinExtended: require('@fontsource/fira-code/files/fira-code-latin-ext-500-normal.woff2'),
    cyrillic: require('@fontsource/fira-code/files/fira-code-cyrillic-500-normal.woff2'),
  },
  'FiraCode-SemiBold': {
    latin: require('@fontsource/fira-code/files/fira-code-latin-600-normal.woff2'),
    latinExtended: require('@fontsource/fira-code/files/fira-code-latin-ext-600-normal.woff2'),
    cyrillic: require('@fontsource/fira-code/files/fira-code-cyrillic-600-normal.woff2'),
  },
  Kelson: {
    latin: require('@fontsource/manrope/files/manrope-latin-400-normal.woff2'),
    latinExtended: require('@fontsource/manrope/files/manrope-latin-ext-400-normal.woff2'),
    cyrillic: require('@fontsource/manrope/files/manrope-cyrillic-400-normal.woff2'),
  },
  'Kelson-Medium': {
    latin: require('@fontsource/manrope/files/manrope-latin-600-normal.woff2'),
    latinExtended: require('@fontsource/manrope/files/manrope-latin-ext-600-normal.woff2'),
    cyrillic: require('@fontsource/manrope/files/manrope-cyrillic-600-normal.woff2'),
  },
  'PTSans-Regular': {
    latin: require('@fontsource/pt-sans/files/pt-sans-latin-400-normal.woff2'),
    latinExtended: require('@fontsource/pt-sans/files/pt-sans-latin-ext-400-normal.woff2'),
    cyrillic: require('@fontsource/pt-sans/files/pt-sans-cyrillic-400-normal.woff2'),
  },
  'PTSans-Bold': {
    latin: require('@fontsource/pt-sans/files/pt-sans-latin-700-normal.woff2'),
    latinExtended: require('@fontsource/pt-sans/files/pt-sans-latin-ext-700-normal.woff2'),
    cyrillic: require('@fontsource/pt-sans/files/pt-sans-cyrillic-700-normal.woff2'),
  },
}

/**
 * Put capitals in the middle of their line, where icons stand. With the faces' own measures browsers round them
 * up to a point too high.
 */
const measures: Record<string, FontFaceDescriptors> = {
  FiraSans: { ascentOverride: '96%', descentOverride: '24%' },
  FiraCode: { ascentOverride: '100%', descentOverride: '30%' },
}

/** Every first page shows text in these. */
const firstFaces = ['FiraSans-Regular', 'FiraSans-Medium', 'FiraSans-Bold']
/** Codes, figures and titles, of which the map itself has none. */
const laterFaces = ['FiraSans-SemiBold', 'FiraCode-SemiBold']
const PATIENCE = 3000 // ms, as browsers wait before they draw a text in another face

const load = (families: string[]) =>
  Promise.allSettled(families.map(family => document.fonts.load(`16px "${family}"`)))

/** Resolves when the first texts can be drawn; a face that fails or is late gives way to one of the system's. */
export async function loadFonts(): Promise<void> {
  for (const [family, files] of Object.entries(faces)) {
    for (const letters of Object.keys(files) as Letters[]) {
      // The browser loads a file when a text first needs its letters.
      const source = `url(${files[letters]}) format("woff2"), local("Helvetica Neue"), local("Arial"), local("Roboto")`
      const look = {
        unicodeRange: ranges[letters],
        weight: '1 1000', // drawn as it is, whatever weight other faces beside it need
        display: 'swap',
        ...measures[family.split('-')[0]!],
      } as const
      document.fonts.add(new FontFace(family, source, look))
    }
  }
  await Promise.race([load(firstFaces), new Promise(resolve => setTimeout(resolve, PATIENCE))])
}

/** Fetches what the first card needs before it opens, once the map no longer waits for its own files. */
export function loadCardFonts() {
  load(laterFaces)
}
