// Copies the outlines that src/ui/icons/icons.ts names (`phosphor.userCircle`) from the icon library
// into src/ui/icons/glyphs/phosphor.ts, so that the app holds only those. Run it after naming a new one.
import { execFileSync } from 'node:child_process'
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

const LIBRARY = '@phosphor-icons/core@2.1.1'
const icons = new URL('../../src/ui/icons/', import.meta.url)

const names = new Set(
  readFileSync(new URL('icons.ts', icons), 'utf8')
    .match(/(?<=phosphor\.)\w+/g)
    .sort(),
)

const folder = mkdtempSync(join(tmpdir(), 'phosphor-'))
try {
  const archive = execFileSync('npm', ['pack', '--silent', LIBRARY], { cwd: folder, encoding: 'utf8' }).trim()
  execFileSync('tar', ['xzf', archive], { cwd: folder })

  const lines = [...names].map(name => {
    const file = name.replace(/[A-Z]/g, letter => `-${letter.toLowerCase()}`)
    const weight = file.match(/-(fill|bold)$/)?.[1] ?? 'regular'
    const svg = readFileSync(join(folder, 'package/assets', weight, `${file}.svg`), 'utf8')
    return `export const ${name} =\n  '${svg.match(/ d="([^"]+)"/)[1]}'`
  })
  const head = `// Outlines from Phosphor Icons (MIT, see LICENSE.phosphor), copied by scripts/icons/phosphor.mjs.`
  writeFileSync(new URL('glyphs/phosphor.ts', icons), `${[head, ...lines].join('\n')}\n`)
  writeFileSync(new URL('glyphs/LICENSE.phosphor', icons), readFileSync(join(folder, 'package/LICENSE')))
} finally {
  rmSync(folder, { recursive: true })
}
