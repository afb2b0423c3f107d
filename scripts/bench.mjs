// `npm run bench`: how fast the app is on this machine. Its goals are multiples of a fixed piece of work, so that they
// mean the same on a faster machine and on a busy one.
import { measureApp } from './bench/appSpeed.mjs'
import { measureMap } from './bench/mapSpeed.mjs'
import { measureWork } from './bench/thread.mjs'
import { installChromium } from './lib/chromium.mjs'
import { openBrowser } from './lib/openBrowser.mjs'

await installChromium()
const browser = await openBrowser()

function verdict({ value, unit, goal }, work) {
  if (!goal) return ''
  const times = unit === 'MB' ? value : value / work[unit]
  return `${times.toFixed(2).padStart(7)}, goal ${goal.toFixed(2)}: ${times <= goal ? 'met' : 'MISSED'}`
}

async function report(heading, measure) {
  const work = await measureWork(browser)
  console.log(`\n${heading}, while the fixed piece of work takes ${work.ms.toFixed(0)} ms\n`)
  for await (const result of measure(browser)) {
    const { title, value, unit, rate } = result
    const frames = rate === undefined ? '' : `${rate.toFixed(0)} fps`
    const figure = value.toFixed(unit === 'ms' ? 1 : 2).padStart(6)
    console.log(`${title.padEnd(50)}${figure} ${unit}${frames.padStart(8)}${verdict(result, work)}`)
  }
}

// Milliseconds are those that the main thread spent on the processor.
await report('The map alone, for a frame', measureMap)
await report('The running app', measureApp)
await browser.close()
