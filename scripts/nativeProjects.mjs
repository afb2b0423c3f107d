// Makes the projects for Android and iOS from app.json, as a check: in a copy, since nothing of them is kept.
import { cpSync, mkdtempSync, rmSync, symlinkSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { root, run } from './lib/run.mjs'

const copy = mkdtempSync(join(tmpdir(), 'tovren-'))
try {
  for (const name of ['package.json', 'app.json', 'assets', 'scripts'])
    cpSync(join(root, name), join(copy, name), { recursive: true })
  symlinkSync(join(root, 'node_modules'), join(copy, 'node_modules'), 'junction')
  const { code } = await run('npx', ['expo', 'prebuild', copy, '--no-install'], {
    env: { CI: '1', EXPO_OFFLINE: '1', EXPO_PUBLIC_GOOGLE_MAP_KEY: 'none' },
  })
  process.exitCode = code
} finally {
  rmSync(copy, { recursive: true, force: true })
}
