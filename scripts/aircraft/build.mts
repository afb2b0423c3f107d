// Draws the aircraft of the map anew: `npx tsx scripts/aircraft/build.mts`.
// Their outlines go into the app as they are, for browsers, and as bitmaps, for phones.
import { execFileSync } from 'node:child_process'
import { mkdirSync, rmSync, writeFileSync } from 'node:fs'
import { dirname } from 'node:path'
import { fileURLToPath } from 'node:url'
import { Resvg } from '@resvg/resvg-js'
import UPNG from 'upng-js'
import type { Layer } from '../../src/ui/pictures/drawing'
import { drawAirframe } from './airframe'
import { airframes } from './airframes'
import { others } from './others'

const DENSITY = 3
/**
 * The most colours a picture's palette may keep; more are merged, which makes the files smaller.
 */
const COLOURS = 128
const path = (name: string) => fileURLToPath(new URL(`../../src/${name}`, import.meta.url))

/**
 * Starts from the outlines set by hand; an airframe with the same key would replace one of them.
 */
const outlines: Record<string, Layer[]> = { ...others }
for (const [type, [extent, frame]] of Object.entries(airframes)) {
  // Outlines count in tenths of a point, so an extent of 30 is drawn 300 units long or wide.
  outlines[type] = drawAirframe(frame, extent * 10)
}
writeFileSync(
  path('ui/pictures/outlines.ts'),
  `// Made by scripts/aircraft/build.mts.
import type { Layer } from './drawing'
export const outlines: Record<string, Layer[]> = ${JSON.stringify(outlines)}`,
)

// Only now, because they read the outlines.
const { drawAircraft } = await import('../../src/ui/pictures/drawing')
const { pins, receiver, rings, strikes, volcano } = await import('../../src/ui/pictures/symbols')

const either = [false, true]
const drawings = [...rings, ...pins.flat(), receiver, ...Object.values(strikes), volcano]
for (const type of Object.keys(outlines)) {
  // Eight pictures for a type, from three choices of two; four for the car, which is drawn on the
  // ground only.
  for (const selected of either)
    for (const large of either)
      for (const airborne of type === 'CAR' ? [false] : either)
        drawings.push(drawAircraft(type, { selected, large, airborne }))
}

// Clears out pictures of types that no longer exist; `force` lets the run pass when the folder is
// not there yet.
rmSync(path('assets/icons/aircraft'), { recursive: true, force: true })
for (const { file, svg } of drawings) {
  const target = path(`assets/icons/aircraft/${file}@${DENSITY}x.png`)
  mkdirSync(dirname(target), { recursive: true })
  const drawn = UPNG.decode(new Resvg(svg(), { fitTo: { mode: 'zoom', value: DENSITY } }).render().asPng())
  writeFileSync(target, Buffer.from(UPNG.encode(UPNG.toRGBA8(drawn), drawn.width, drawn.height, COLOURS)))
}
const lines = drawings.map(({ file }) => `'${file}': require('@/assets/icons/aircraft/${file}.png'),`)
writeFileSync(
  path('ui/pictures/files.ts'),
  `// Made by scripts/aircraft/build.mts.
export const files: Record<string, number> = {${lines.join('\n')}}`,
)
// Lays out both generated files, the outlines having been written as one long line. A failing
// check throws and so ends the script with an error.
execFileSync('npx', ['biome', 'check', '--write', path('ui/pictures')], { stdio: 'inherit' })
