import { findChromium } from './findChromium.cjs'
import { run } from './run.mjs'

/** Makes sure that there is a browser: Debian's package when we may install it, else the test runner's download. */
export async function installChromium() {
  const missing = [...(findChromium() ? [] : ['chromium']), ...((await hasLetters()) ? [] : fonts)]
  if (!missing.length) return
  console.log('Installing a browser and fonts for the tests …')
  if (process.getuid?.() === 0 && (await run('apt-get', ['--version'], { quiet: true })).code === 0) {
    await run('apt-get', ['update'], { quiet: true })
    await run('apt-get', ['install', '-y', '--no-install-recommends', ...missing], {
      quiet: true,
      env: { DEBIAN_FRONTEND: 'noninteractive' },
    })
  }
  if (!findChromium()) await run('npx', ['playwright', 'install', 'chromium'])
}

// The app brings no Chinese, Japanese, Korean or Devanagari letters: browsers take the system's.
const fonts = ['fonts-noto-cjk', 'fonts-noto-core']

async function hasLetters() {
  for (const language of ['ja', 'hi']) {
    const { code, output } = await run('fc-list', [`:lang=${language}`], { quiet: true })
    if (code === 0 && !output.trim()) return false
  }
  return true
}
