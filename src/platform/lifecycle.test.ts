import { lifecycle } from './lifecycle'

const wait = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds))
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

  removers[1]!()
  removers[1]!()
  release()
  expect(asked.slice(2)).toEqual(['tip', 'page'])

  const field = document.body.appendChild(document.createElement('input'))
  field.addEventListener('keyup', event => event.stopPropagation())
  release(field)
  expect(asked).toHaveLength(4)
  for (const remove of removers) remove()
})

test("the browser's own back button goes to the handlers, and leaves the page once nothing is left to close", async () => {
  const open = ['sheet', 'page']
  const remove = lifecycle.onBack(() => !!open.pop())
  const pressButton = async () => {
    window.history.back()
    await wait(50)
  }
  document.body.click()
  await pressButton()
  await pressButton()
  expect(open).toEqual([])
  expect(window.history.state).toEqual({ spare: true })

  await pressButton()
  expect(window.history.state).toBeNull()
  document.body.click()
  expect(window.history.state).toEqual({ spare: true })
  remove()
})
