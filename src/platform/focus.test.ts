/*
 * Tries `keyboardFocus` on small pages: `enter` moves the focus to a dialog and returns the
 * function that leaves it and gives the focus back. The tests cover modal dialogs on top of each
 * other, an opener that cannot take the focus when its dialog closes, and an opener that is gone
 * by then.
 */
import type { View } from 'react-native'
import { keyboardFocus } from './focus'
import { lifecycle } from './lifecycle'

const element = (id: string) => document.getElementById(id)!
const enter = (id: string, onEscape: () => void) =>
  keyboardFocus.enter(element(id) as unknown as View, { isModal: true, onEscape })
/**
 * Bubbles as a real key does, so that listeners further up the page hear it.
 */
const release = (target: Element) =>
  target.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }))

test('of two dialogs the upper one has the focus and the Escape key, wherever that is released', () => {
  document.body.innerHTML = `
    <button id="opener"></button><button id="other"></button>
    <div id="dialog" tabindex="-1"><button id="inside"></button></div>
    <div id="menu" tabindex="-1"><button id="above"></button></div>`
  const closed: string[] = []
  // `push` returns the new length, so this listener always answers true.
  lifecycle.onBack(() => !!closed.push('page'))
  element('opener').focus()

  const leaveDialog = enter('dialog', () => closed.push('dialog'))
  element('inside').focus()
  const leaveMenu = enter('menu', () => closed.push('menu'))
  element('above').focus()
  expect(document.activeElement!.id).toBe('above')
  // The opener lies under both dialogs. The focus goes to the menu itself, not to the button in it
  // that had it before.
  element('opener').focus()
  expect(document.activeElement!.id).toBe('menu')
  release(document.body)

  leaveMenu()
  element('inside').focus()
  // The key is released outside of the dialog and still goes to it, now that the menu has left.
  release(element('opener'))
  expect(closed).toEqual(['menu', 'dialog'])

  leaveDialog()
  release(document.body)
  // With no dialog left, Escape means going back.
  expect(closed[2]).toBe('page')
  expect(document.activeElement!.id).toBe('opener')
  element('other').focus()
  expect(document.activeElement!.id).toBe('other')
})

test('an opener that had made room for the dialog gets the focus once it is back', async () => {
  document.body.innerHTML = `
    <div id="controls"><button id="opener"></button></div>
    <div id="dialog" tabindex="-1"></div>`
  element('opener').focus()
  const leave = enter('dialog', () => {})
  // An inert element cannot take the focus, and neither can what is inside it.
  element('controls').toggleAttribute('inert')
  element('dialog').blur()
  leave()
  // The opener is still inert, so the focus rests on the body for now.
  expect(document.activeElement).toBe(document.body)
  element('controls').toggleAttribute('inert')
  // The focus returns a moment after the attribute has gone, not at once: one microtask is enough.
  await null
  expect(document.activeElement!.id).toBe('opener')
})

test('a page that was opened from a menu gives the focus back to what had opened the menu, if that has closed', () => {
  document.body.innerHTML = `
    <button id="opener"></button>
    <div id="menu" tabindex="-1"><button id="row"></button></div>
    <div id="page" tabindex="-1"></div>`
  element('opener').focus()
  const open = (id: string) => keyboardFocus.enter(element(id) as unknown as View, { isModal: false })
  const leaveMenu = open('menu')
  element('row').focus()
  const leavePage = open('page')
  // The menu leaves first and takes the row with it. When the page leaves, its own opener no
  // longer exists, and the focus goes on to the opener of the menu.
  leaveMenu()
  element('menu').remove()
  leavePage()
  expect(document.activeElement!.id).toBe('opener')
})
