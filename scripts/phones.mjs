// `npm run phones`: makes the app's code for Android and iOS and opens all of its pages there.
import { mkdirSync } from 'node:fs'
import { join } from 'node:path'
import { must, root, run } from './lib/run.mjs'

const folder = 'build/phones-test'
mkdirSync(join(root, folder), { recursive: true })

async function openPages(os) {
  const bundle = `${folder}/${os}.js`
  const entry = ['--entry-file', 'scripts/phones/app.ts', '--platform', os]
  const release = ['--dev', 'false', '--minify', 'false']
  const output = ['--bundle-output', bundle, '--sourcemap-output', `${bundle}.map`]
  const options = { quiet: true, env: { CI: '1' } }
  await must('npx', ['expo', 'export:embed', ...entry, ...release, ...output], options)
  return run('node', ['--import', 'tsx', 'scripts/phones/openPages.mjs', os, bundle])
}

const runs = await Promise.all(['android', 'ios'].map(openPages))
process.exit(Math.max(...runs.map(({ code }) => code)))
