import { existsSync, statSync } from 'node:fs'
import { join } from 'node:path'
import { must, root } from './run.mjs'

const changedAt = path => (existsSync(path) ? statSync(path).mtimeMs : 0)

/** Installs the packages of the lock file when they are missing or older than it. */
export async function installPackages() {
  const installed = changedAt(join(root, 'node_modules/.package-lock.json'))
  if (installed >= changedAt(join(root, 'package-lock.json'))) return
  console.log('Installing packages …')
  await must('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'])
}
