import type { View } from 'react-native'
import { keyboardFocus } from './focus'

const element = (id: string) => document.getElementById(id)!
const release = (key: string, id: string) =>
  element(id).dispatchEvent(new KeyboardEvent('keyup', { key, bubbles: true }))

test('a dialog has the focus and the Escape key while it is open', () => {
  document.body.innerHTML = `
    <button id="opener"></button><button id="other"></button>
    <div id="dialog" tabindex="-1"><button id="inside"></button></div>
    <div aria-modal="true"><button id="above"></button></div>`
  const onEscape = jest.fn()
  const onBack = jest.fn()
  window.addEventListener('keyup', onBack)
  element('opener').focus()

  const leave = keyboardFocus.enter(element('dialog') as unknown as View, { isModal: true, onEscape })
  element('inside').focus()
  release('Escape', 'inside')
  expect(onEscape).toHaveBeenCalledTimes(1)
  expect(onBack).not.toHaveBeenCalled()

  element('above').focus()
  expect(document.activeElement!.id).toBe('above')
  element('opener').focus()
  expect(document.activeElement!.id).toBe('dialog')

  leave()
  expect(document.activeElement!.id).toBe('opener')
  element('other').focus()
  expect(document.activeElement!.id).toBe('other')
})
