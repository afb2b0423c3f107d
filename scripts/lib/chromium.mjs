import { accessSync, constants } from 'node:fs'
import { delimiter, join } from 'node:path'
import { run } from './run.mjs'

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']

function onPath() {
  for (const folder of (process.env.PATH ?? '').split(delimiter))
    for (const name of names) {
      try {
        accessSync(join(folder, name), constants.X_OK)
        return join(folder, name)
      } catch {
        // not here: look further
      }
    }
}

/** The browser of CHROMIUM_PATH or of PATH; undefined means the test runner's own. */
export const findChromium = () => process.env.CHROMIUM_PATH || onPath()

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
