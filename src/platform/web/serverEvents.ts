import { addresses } from '@/platform/base/connections'
import { listeners } from '@/platform/base/listeners'
import { ids } from '@/platform/ids'
import { storage } from '@/platform/storage'

type EventName = 'push' | 'config'

const LONGEST_WAIT = 30_000
const heard = { push: listeners<string>(), config: listeners<string>() }
let token: Promise<string> | undefined
let started = false

/** What the server sends to this page by itself, over one connection that lasts as long as the page. */
export function onServerEvent(name: EventName, listener: (data: string) => void) {
  start()
  return heard[name].add(listener)
}

export const receiveServerEvent = (name: EventName, data: string) => heard[name].emit(data)

/** The name under which the server knows this browser. */
export function deviceToken() {
  token ??= readToken().finally(() => {
    token = undefined
  })
  return token
}

async function readToken() {
  const known = await storage.getItem('push-token')
  if (known) return known
  const made = `web-${ids.timeBased()}`
  await storage.setItem('push-token', made)
  return made
}

function start() {
  if (started || !addresses.platformEvents) return
  started = true
  deviceToken().then(
    device => connect(`${addresses.platformEvents}?device=${encodeURIComponent(device)}`, 1000),
    () => {
      started = false
    },
  )
}

function connect(address: string, wait: number) {
  const source = new EventSource(address)
  let nextWait = wait
  source.onopen = () => {
    nextWait = 1000
  }
  for (const name of ['push', 'config'] as const) {
    source.addEventListener(name, event => receiveServerEvent(name, event.data))
  }
  source.onerror = () => {
    // The browser mends a broken line, but gives up for good when the server answers with an error.
    if (source.readyState !== EventSource.CLOSED) return
    setTimeout(() => connect(address, Math.min(nextWait * 2, LONGEST_WAIT)), nextWait)
  }
}
