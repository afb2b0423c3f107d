const { TestEnvironment } = require('jest-environment-jsdom')

// What every browser has and the simulated one lacks; Node.js supplies it.
const missing = [
  'fetch',
  'Headers',
  'Request',
  'Response',
  'ReadableStream',
  'TextDecoder',
  'TextEncoder',
  'structuredClone',
]

module.exports = class BrowserEnvironment extends TestEnvironment {
  constructor(config, context) {
    super(config, context)
    for (const name of missing) this.global[name] ??= globalThis[name]
    // Their bytes must count as the page's own.
    this.global.ArrayBuffer = ArrayBuffer
    this.global.Uint8Array = Uint8Array
  }
}
