// Copies the outlines that src/ui/icons/icons.ts names (`phosphor.userCircle`) from the icon library
// into src/ui/icons/glyphs/phosphor.ts, so that the app holds only those. Run it after naming a new one.
import { execFileSync } from 'node:child_process'
import { readFileSync, writeFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import { borrowPackages } from '../lib/borrowPackages.mjs'

const icons = new URL('../../src/ui/icons/', import.meta.url)

const names = new Set(
  readFileSync(new URL('icons.ts', icons), 'utf8')
    .match(/(?<=phosphor\.)\w+/g)
    .sort(),
)

const { read } = borrowPackages('@phosphor-icons/core@2.1.1')
const lines = [...names].map(name => {
  const file = name.replace(/[A-Z]/g, letter => `-${letter.toLowerCase()}`)
  const weight = file.match(/-(fill|bold)$/)?.[1] ?? 'regular'
  const svg = String(read(`@phosphor-icons/core/assets/${weight}/${file}.svg`))
  return `export const ${name} =\n  '${svg.match(/ d="([^"]+)"/)[1]}'`
})
const head = `// Outlines from Phosphor Icons (MIT, see LICENSE.phosphor), copied by scripts/icons/phosphor.mjs.`
const target = fileURLToPath(new URL('glyphs/phosphor.ts', icons))
writeFileSync(target, `${[head, ...lines].join('\n')}\n`)
execFileSync('npx', ['biome', 'check', '--write', target])
writeFileSync(new URL('glyphs/LICENSE.phosphor', icons), read('@phosphor-icons/core/LICENSE'))
