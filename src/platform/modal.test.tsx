/*
 * Opens two modals at once and sends Escape three times: each of the first two closes one modal,
 * and the third reaches the back listener.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { useState } from 'react'
import { Text } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { lifecycle } from './lifecycle'
import { Modal } from './modal'

StyleSheet.configure({ themes: { light: {}, dark: {} } as never, settings: { adaptiveThemes: true } })

jest.useFakeTimers()
// Together with the `animate` stub this makes the modal fade; without either, it would vanish at
// once and leave no last look to check.
window.matchMedia = () => ({ matches: false }) as MediaQueryList
Element.prototype.animate = jest.fn()

function Page() {
  const [open, setOpen] = useState(['form', 'menu'])
  // The text turns to 'gone' as soon as a modal closes, so finding 'menu' afterwards proves that
  // the old content was kept.
  const modal = (name: string) => (
    <Modal
      key={name}
      animationType="fade"
      visible={open.includes(name)}
      onRequestClose={() => setOpen(open.filter(other => other !== name))}
    >
      <Text>{open.includes(name) ? name : 'gone'}</Text>
    </Modal>
  )
  return [modal('form'), modal('menu')]
}
const pressEscape = () => fireEvent.keyUp(document.body, { key: 'Escape' })
const pass = (time: number) => act(() => jest.advanceTimersByTime(time))

test('Escape closes the upper modal alone, however new it is, and that fades out with its last look', () => {
  const back = jest.fn(() => true)
  lifecycle.onBack(back)
  render(<Page />)
  pressEscape()
  expect(screen.getByText('menu').closest('[inert]')).toBeTruthy()
  expect(screen.getByText('form').closest('[inert]')).toBeNull()
  // Exactly the length of the fade, after which the layer is unmounted.
  pass(200)
  expect(screen.queryByText('menu')).toBeNull()

  pressEscape()
  expect(back).not.toHaveBeenCalled()
  pressEscape()
  expect(back).toHaveBeenCalledTimes(1)
})
