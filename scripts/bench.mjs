// `npm run bench`: how fast the app is on this machine.
import { measureApp } from './bench/appSpeed.mjs'
import { measureMap } from './bench/mapSpeed.mjs'
import { measureMachine } from './bench/thread.mjs'
import { openBrowser } from './lib/openBrowser.mjs'

const browser = await openBrowser()

function print(heading, results) {
  console.log(`\n${heading}\n`)
  for (const { title, value, unit, rate, goal } of results) {
    const frames = rate === undefined ? '' : `${rate.toFixed(0)} fps`
    const verdict = goal ? `goal ${goal} ${unit}: ${value <= goal ? 'met' : 'MISSED'}` : ''
    console.log(
      `${title.padEnd(50)}${value.toFixed(unit === 'MB' ? 2 : 1).padStart(6)} ${unit}${frames.padStart(8)}  ${verdict}`,
    )
  }
}

// Times are those that the main thread spent on the processor.
print('This machine', await measureMachine(browser))
print('The map alone, for a frame', await measureMap(browser))
print('The running app', await measureApp(browser))
await browser.close()
