// Opens every page of the app as it runs on one system, with stand-ins for all that is native there, and fails when
// anything goes wrong: node --import tsx scripts/phones/openPages.mjs ios build/phones-test/ios.js
import { readFileSync } from 'node:fs'
import { startServer } from '../../server/startServer.ts'
import { runOnPhone } from './engine.mjs'
import { nativeGlobals } from './nativeModules.mjs'
import { makeNetwork } from './network.mjs'
import { toSources } from './toSources.mjs'
import { makeViews } from './views.mjs'

const [os, bundle] = process.argv.slice(2)
const screen = { width: 393, height: 852, insets: { top: 47, bottom: 34, left: 0, right: 0 } }
const now = Date.parse('2026-06-10T14:00:00Z') // so that every run meets the same flights

const faults = new Map()
const start = 'The start'
let place = start

function end() {
  for (const [page, error] of faults)
    console.log(`${page} on ${os}: ${toSources(String(error?.stack ?? error), bundle)}`)
  process.exit(faults.size ? 1 : 0)
}
function onFault(error) {
  if (!faults.has(place)) faults.set(place, error) // what follows comes of it
  if (place === start) end()
}
process.on('uncaughtException', onFault).on('unhandledRejection', onFault)
setTimeout(() => end(onFault('this takes too long.')), 300_000)

const { port } = await startServer({ port: 0, now })
const callable = {}
const network = makeNetwork(port, (name, value) => callable.RCTDeviceEventEmitter().emit(name, value))
const views = makeViews(screen)

const phone = runOnPhone({
  code: readFileSync(bundle, 'utf8'),
  filename: bundle,
  now,
  // Hears of what was thrown, also where the app went on without the part that failed, and of errors in the log.
  RN$handleException(error) {
    onFault(error)
    return true
  },
  ...nativeGlobals({
    os,
    screen,
    network,
    manager: views.manager,
    onCallable: (name, get) => Object.assign(callable, { [name]: get }),
  }),
})
phone.RN$AppRegistry.runApplication('main', { rootTag: 11, initialProps: {}, fabric: true }, 0)

/** Waits until nothing is on its way any more, but not for ever: some pages are never quite still. */
async function settle() {
  const latest = Date.now() + 10_000
  do await new Promise(resolve => setTimeout(resolve, 100))
  while (Date.now() < latest && (network.onItsWay || Date.now() - views.changedAt < 100))
  const { faultText } = phone.app
  if (views.texts().includes(faultText())) onFault(`it says "${faultText()}".`)
}

const { ready, signIn, pages, open } = phone.app
await ready
await settle()
await signIn()
for (const page of pages) {
  place = page
  open(page)
  await settle()
}
end()
