/*
 * Checks the back handling of browsers, through the Escape key and the history, and the slowed
 * frames of the phone variant.
 */
import { lifecycle } from './lifecycle'

const arrival = () => new Promise(resolve => window.addEventListener('popstate', resolve, { once: true }))
const release = (target: Element = document.body) =>
  target.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }))

test('back asks the newest handler first and stops at the first that uses it up', async () => {
  const asked: string[] = []
  const handler = (name: string, uses: boolean) => () => {
    asked.push(name)
    return uses
  }
  const removers = [
    lifecycle.onBack(handler('page', true)),
    lifecycle.onBack(handler('sheet', true)),
    lifecycle.onBack(handler('tip', false)),
  ]
  release()
  expect(asked).toEqual(['tip', 'sheet'])

  // Removing the sheet twice must not take another handler with it: the next release still asks
  // the tip and then the page.
  removers[1]!()
  removers[1]!()
  release()
  expect(asked.slice(2)).toEqual(['tip', 'page'])

  const field = document.body.appendChild(document.createElement('input'))
  field.addEventListener('keyup', event => event.stopPropagation())
  release(field)
  // The field kept the key to itself, so the count stays at the four from before.
  expect(asked).toHaveLength(4)
  for (const remove of removers) remove()
})

test("the browser's own back button goes to the handlers, and leaves the page once nothing is left to close", async () => {
  const open = ['sheet', 'page']
  const remove = lifecycle.onBack(() => !!open.pop())
  const forward = jest.spyOn(window.history, 'forward')
  const pressButton = () => {
    window.history.back()
    return arrival()
  }
  document.body.click()
  // Each press closes one thing, after which the page moves forward again onto its spare entry.
  for (const left of [['sheet'], []]) {
    await pressButton()
    expect(open).toEqual(left)
    await arrival() // it has come back
    expect(window.history.state).toEqual({ spare: true })
  }

  await pressButton()
  expect(forward).toHaveBeenCalledTimes(2)
  // With nothing left to close, the third press stays on the entry before the spare one. The next
  // click lays a new spare.
  expect(window.history.state).toBeNull()
  document.body.click()
  expect(window.history.state).toEqual({ spare: true })
  remove()
})

test('frames that a phone gives in the background have time between them', () => {
  jest.useFakeTimers()
  const visibility = jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden')
  // The extension picks the phone variant. It keeps the frame function that it finds on loading,
  // so the fake timers must be in place before.
  jest.requireActual('./lifecycle.ts')
  let drawn = 0
  requestAnimationFrame(function draw() {
    drawn += 1
    requestAnimationFrame(draw)
  })
  jest.advanceTimersByTime(1000)
  // At 250 ms apart, frames fall at 250, 500, 750 and 1000.
  expect(drawn).toBe(4)

  visibility.mockReturnValue('visible')
  jest.advanceTimersByTime(1000)
  expect(drawn).toBeGreaterThan(50)
  jest.useRealTimers()
})
