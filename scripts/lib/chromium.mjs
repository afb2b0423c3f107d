import { findChromium } from './findChromium.cjs'
import { run } from './run.mjs'

export { findChromium }

/** Makes sure that there is a browser: Debian's package when we may install it, else the test runner's download. */
export async function installChromium() {
  if (findChromium()) return
  console.log('Installing a browser for the tests …')
  if (process.getuid?.() === 0 && (await run('apt-get', ['--version'], { quiet: true })).code === 0) {
    await run('apt-get', ['update'], { quiet: true })
    await run('apt-get', ['install', '-y', '--no-install-recommends', 'chromium'], {
      quiet: true,
      env: { DEBIAN_FRONTEND: 'noninteractive' },
    })
    if (findChromium()) return
  }
  await run('npx', ['playwright', 'install', 'chromium'])
}
