// `npm run bench`: how fast the app is on this machine.
import { chromium } from '@playwright/test'
import { measureMap } from './bench/mapSpeed.mjs'
import { findChromium } from './lib/chromium.mjs'

const browser = await chromium.launch({
  executablePath: findChromium(),
  args: ['--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--disable-background-networking'],
})

console.log('Map: time of the main thread for a frame\n')
for (const { title, time, rate, goal } of await measureMap(browser)) {
  const verdict = goal ? `goal ${goal} ms: ${time <= goal ? 'met' : 'MISSED'}` : ''
  console.log(
    `${title.padEnd(44)}${time.toFixed(1).padStart(6)} ms${rate.toFixed(0).padStart(5)} fps  ${verdict}`,
  )
}
await browser.close()
