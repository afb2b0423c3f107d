/*
 * Writes every call to the recorder, whether collection is on or off, and passes it on to the
 * service connected as 'crashReporter' while collection is on. Log lines and errors lose their
 * tokens before the service gets them. An error is rebuilt for that, with its name, message and
 * stack and nothing else.
 */
import { forward } from './base/connections'
import { record, withoutTokens } from './base/recorder'
import type { CrashReporter } from './capabilities'

let collecting = true

/**
 * The switch is asked at the moment of the call: what comes while it is off is dropped for the
 * service, not sent later.
 */
function send(call: (service: CrashReporter) => unknown) {
  if (collecting) forward('crashReporter', call)
}

export const crashReporter: CrashReporter = {
  setUserId(id) {
    record('crash', 'userId', id)
    send(service => service.setUserId(id))
  },
  setAttribute(name, value) {
    record('crash', 'attribute', { name, value })
    send(service => service.setAttribute(name, value))
  },
  setAttributes(values) {
    for (const [name, value] of Object.entries(values)) record('crash', 'attribute', { name, value })
    send(service => service.setAttributes(values))
  },
  log(line) {
    record('crash', 'log', line)
    send(service => service.log(withoutTokens(line)))
  },
  recordError(error) {
    // Values that are no errors work too: a thrown 'x' becomes { name: 'Error', message: 'x' },
    // and null gets the message 'null'.
    record('crash', 'error', describe(error))
    send(service => service.recordError(bare(error)))
  },
  setCollectionEnabled(on) {
    collecting = on
    record('crash', 'collection', on)
    // Goes past `send`, which would swallow the very call that turns collection off.
    forward('crashReporter', service => service.setCollectionEnabled(on))
  },
}

function describe(error: unknown) {
  const { name = 'Error', message = String(error) } = (error ?? {}) as Partial<Error>
  return { name, message }
}

// The error of a request holds the whole request, with the tokens in its headers.
function bare(error: unknown) {
  const { name, message } = describe(error)
  const { stack = '' } = (error ?? {}) as Partial<Error>
  return Object.assign(new Error(withoutTokens(message)), { name, stack: withoutTokens(stack) })
}
