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

  window.history.back()
  while (asked.length < 6) await wait(10)
  expect(asked.slice(4)).toEqual(['tip', 'page'])
  expect(window.history.state).toMatchObject({ spare: true })

  const field = document.body.appendChild(document.createElement('input'))
  field.addEventListener('keyup', event => event.stopPropagation())
  release(field)
  expect(asked).toHaveLength(6)
  for (const remove of removers) remove()
})
