/*
 * Runs push messages from a fake event stream to a listener, through two refusals on the way. It
 * checks that the token stays the same, that the stream's address carries it and that the wait
 * before a new line grows.
 */
import { addresses } from './base/connections'
import type { PushMessage } from './capabilities'
import { push } from './push'

/**
 * Keeps every instance in made, so the test can reach lines that the tested code opens by itself.
 */
class FakeEventSource extends EventTarget {
  static CLOSED = 2
  static made: FakeEventSource[] = []
  readyState = 1
  onopen?: () => void
  onerror?: () => void
  constructor(readonly url: string) {
    super()
    FakeEventSource.made.push(this)
  }
  refuse() {
    // Set before onerror runs: a real source also reports errors while it reconnects by itself,
    // and CLOSED marks one that has given up.
    this.readyState = FakeEventSource.CLOSED
    this.onerror?.()
  }
  send(message: Partial<PushMessage>) {
    this.dispatchEvent(new MessageEvent('push', { data: JSON.stringify(message) }))
  }
}

test('messages arrive over a line that is made anew after a refusal, later and later', async () => {
  Object.assign(globalThis, { EventSource: FakeEventSource })
  addresses.platformEvents = 'http://events.test/stream'
  const token = await push.getToken()
  expect(await push.getToken()).toBe(token)

  const received: PushMessage[] = []
  push.onForegroundMessage(message => received.push(message))
  await new Promise(resolve => setTimeout(resolve, 20))
  const { made } = FakeEventSource
  expect(made.map(source => source.url)).toEqual([`http://events.test/stream?device=${token}`])

  jest.useFakeTimers()
  made[0]!.refuse()
  jest.advanceTimersByTime(1000)
  made[1]!.refuse()
  // After the second refusal no third line exists at 1000 ms, but one does at 2000 ms.
  jest.advanceTimersByTime(1000)
  expect(made).toHaveLength(2)
  jest.advanceTimersByTime(1000)
  expect(made).toHaveLength(3)

  made[2]!.send({ messageId: 'm1', data: { msgId: '1' } })
  // A message without data reaches the listener with an empty data object.
  made[2]!.send({})
  expect(received).toEqual([{ messageId: 'm1', data: { msgId: '1' } }, { data: {} }])
})
