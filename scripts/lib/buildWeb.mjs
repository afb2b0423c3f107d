import { createHash } from 'node:crypto'
import {
  cpSync,
  existsSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs'
import { join } from 'node:path'
import { compressFiles } from './compress.mjs'
import { lastingName } from './lastingName.mjs'
import { root } from './run.mjs'

const sources = [
  'src',
  'public',
  'assets',
  'index.ts',
  'app.json',
  'babel.config.js',
  'package-lock.json',
  'scripts/lib',
]

function* filesOf(path) {
  if (!existsSync(path)) return
  if (!statSync(path).isDirectory()) return yield path
  for (const name of readdirSync(path).sort()) yield* filesOf(join(path, name))
}

function fingerprint(env) {
  const builtIn = Object.entries({ ...process.env, ...env }).filter(([name]) =>
    name.startsWith('EXPO_PUBLIC_'),
  )
  const hash = createHash('sha256').update(JSON.stringify(builtIn.sort()))
  for (const source of sources)
    for (const file of filesOf(join(root, source))) {
      if (/\.test\.tsx?$/.test(file)) continue
      const { size, mtimeMs } = statSync(file)
      hash.update(`${file}\0${size}\0${mtimeMs}\0`)
    }
  return hash.digest('hex')
}

/** Adds a hash of the content to the name of each of the map's files. Gives the new names by the old ones. */
function hashNames(folder) {
  const names = readdirSync(folder, { recursive: true }).filter(name => /\.(json|pmtiles|woff2)$/.test(name))
  return Object.fromEntries(
    names.map(name => {
      const lasting = lastingName(name, readFileSync(join(folder, name)))
      renameSync(join(folder, name), join(folder, lasting))
      return [name, lasting]
    }),
  )
}

/** Builds the web app into `folder`, unless that already holds a build of these very sources. */
export async function buildWeb(folder, env = {}) {
  const path = join(root, folder)
  const mark = join(path, '.built-from')
  const now = fingerprint(env)
  if (existsSync(mark) && readFileSync(mark, 'utf8') === now) return
  console.log('Building the web app …')
  rmSync(path, { recursive: true, force: true })
  cpSync(join(root, 'public'), path, { recursive: true })
  const { bundleWeb } = await import('./bundleWeb.mjs') // its packages may have been installed a moment ago
  const EXPO_PUBLIC_GROUND_FILES = JSON.stringify(hashNames(join(path, 'basemap')))
  await bundleWeb(path, { ...process.env, ...env, EXPO_PUBLIC_GROUND_FILES })
  await compressFiles(path)
  writeFileSync(mark, now)
}
