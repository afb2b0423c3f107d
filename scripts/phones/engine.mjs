// The JavaScript engine of phones: the one of Node.js, without what Hermes lacks and without all that only Node.js has.
import vm from 'node:vm'
import { moveClock } from '../lib/moveClock.cjs'

const withoutWhatHermesLacks = `
  delete Array.prototype.toSorted; delete Array.fromAsync; delete Object.groupBy; delete Map.groupBy
  delete Promise.try; delete Promise.withResolvers; delete Iterator; delete FinalizationRegistry
  delete Atomics; delete SharedArrayBuffer; delete WebAssembly
  delete Intl.DisplayNames; delete Intl.ListFormat; delete Intl.Locale; delete Intl.PluralRules
  delete Intl.RelativeTimeFormat; delete Intl.Segmenter`

/** Runs code for phones at the time `now`, with these in its global scope, which is the answer. */
export function runOnPhone({ code, filename, now, ...globals }) {
  const phone = vm.createContext({
    ...{ setTimeout, setInterval, setImmediate, clearTimeout, clearInterval, clearImmediate, queueMicrotask },
    ...{ atob, btoa, TextEncoder, performance },
    requestAnimationFrame: action => setTimeout(() => action(performance.now()), 16),
    requestIdleCallback: action => setTimeout(() => action({ timeRemaining: () => 50 }), 1),
    cancelAnimationFrame: clearTimeout,
    cancelIdleCallback: clearTimeout,
    HermesInternal: { hasPromise: () => true, getRuntimeProperties: () => ({}) },
    process: { env: { JEST_WORKER_ID: '1' } }, // by this Reanimated knows that nothing moves natively
    ...globals,
  })
  phone.window = phone
  const run = (code, filename) => vm.runInContext(code, phone, { filename })
  run(withoutWhatHermesLacks)
  run(`(${moveClock})(${now - Date.now()})`)
  run(code, filename)
  return phone
}
