// Draws the country flags into src/assets/icons/flags and lists them in src/api/reference/countryFlags.ts.
import { readFileSync, writeFileSync } from 'node:fs'
import { Resvg } from '@resvg/resvg-js'
import { borrowPackages } from '../lib/borrowPackages.mjs'

const WIDTH = 90 // three times the largest flag on screen
const root = new URL('../../', import.meta.url)
const flags = new URL('src/assets/icons/flags/', root)

const names = readFileSync(new URL('src/api/reference/countryNames.ts', root), 'utf8')
const withoutName = ['ax', 'bq', 'cw', 'mf', 'ps']
/**
 * Takes the two-letter keys that stand two spaces deep before a `[`. If none match, spreading null
 * throws before any file is written, so a new layout of that file needs a new pattern here.
 */
const codes = [...names.match(/(?<=^ {2})\w{2}(?=: \[)/gm), ...withoutName].sort()
// The Netherlands Antilles are gone; Curaçao stands in for them.
const drawn = code => (code === 'an' ? 'cw' : code)

const { read } = borrowPackages('country-flag-icons@1.6.20')
// Codes that share a picture are drawn once: `an` and `cw` both give cw.png.
for (const code of new Set(codes.map(drawn))) {
  const svg = read(`country-flag-icons/3x2/${code.toUpperCase()}.svg`)
  const picture = new Resvg(svg, { fitTo: { mode: 'width', value: WIDTH } }).render().asPng()
  writeFileSync(new URL(`${code}.png`, flags), picture)
}
writeFileSync(new URL('LICENSE', flags), read('country-flag-icons/LICENSE'))

/**
 * Here each code keeps a line of its own, so `an` is listed too, with the path of cw.png. The
 * sorted codes keep the order of the lines stable between runs.
 */
const lines = codes.map(code => `  ${code}: require('@/assets/icons/flags/${drawn(code)}.png'),`)
writeFileSync(
  new URL('src/api/reference/countryFlags.ts', root),
  `// Written by scripts/icons/flags.mjs from country-flag-icons (MIT, see the pictures' LICENSE).
import type { ImageSourcePropType } from 'react-native'

/** Flag pictures by lower-case country code. */
export const countries: Record<string, ImageSourcePropType> = {
${lines.join('\n')}
}
`,
)
