import { execFileSync } from 'node:child_process'
import { mkdtempSync, readFileSync, rmSync } from 'node:fs'
import { createRequire } from 'node:module'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

/** Lends a script packages that nothing else needs: they lie outside of the project, and are gone when it ends. */
export function borrowPackages(...packages) {
  const folder = mkdtempSync(join(tmpdir(), 'packages-'))
  process.on('exit', () => rmSync(folder, { recursive: true }))
  const options = ['--ignore-scripts', '--no-audit', '--no-fund', '--loglevel=error']
  execFileSync('npm', ['install', ...options, '--prefix', folder, ...packages])
  return {
    require: createRequire(join(folder, 'index.js')),
    /** A file by its path, which begins with the name of its package. */
    read: path => readFileSync(join(folder, 'node_modules', path)),
  }
}
