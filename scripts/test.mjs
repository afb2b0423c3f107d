// `npm test`: everything that must hold before a change lands, cheapest first. It closes with the browser tests.
import { installChromium } from './lib/chromium.mjs'
import { installPackages } from './lib/install.mjs'
import { run } from './lib/run.mjs'

const started = Date.now()
/**
 * Rounds to whole seconds: 1,600 ms gives `2 s`.
 */
const seconds = since => `${((Date.now() - since) / 1000).toFixed(0)} s`

/**
 * Prints the output of a command only if it failed. A failure comes back as `false` and not as an
 * error, so steps that run side by side can all finish and report.
 */
async function step(name, command, args) {
  const since = Date.now()
  const { code, output } = await run(command, args, { quiet: true })
  console.log(`${code === 0 ? '✓' : '✗'} ${name} (${seconds(since)})`)
  if (code !== 0) console.log(output)
  return code === 0
}

await installPackages()

/**
 * These run at the same time, and their lines appear in the order in which they finish. The
 * browser is fetched meanwhile for the last step; its `true` keeps the list to plain results, and
 * a failed download rejects and ends the script.
 */
const checks = await Promise.all([
  step('format and lint', 'npx', ['biome', 'check', '.']),
  step('types for the web', 'npx', ['tsc', '--noEmit']),
  step('types for phones', 'npx', ['tsc', '--noEmit', '-p', 'tsconfig.phones.json']),
  step('types of the servers', 'npx', ['tsc', '--noEmit', '-p', 'server/tsconfig.json']),
  step('import rules', 'npm', ['run', 'imports']),
  step('projects for Android and iOS', 'node', ['scripts/nativeProjects.mjs']),
  installChromium().then(() => true),
])
if (checks.includes(false)) process.exit(1)

if (!(await step('unit tests', 'npx', ['jest', '--ci']))) process.exit(1)

if (!(await step('all pages on Android and iOS', 'node', ['scripts/phones.mjs']))) process.exit(1)

console.log(`Browser tests (after ${seconds(started)}):`)
// Runs without `quiet`, unlike the steps above, and its exit code becomes that of the whole test.
process.exit((await run('node', ['scripts/browser.mjs'])).code)
