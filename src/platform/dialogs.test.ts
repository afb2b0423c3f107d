/*
 * Opens two alerts in a row and checks that the page shows one at a time, and that Escape reaches
 * the alert instead of the back listener.
 */
import { fireEvent, screen } from '@testing-library/react'
import { StyleSheet } from 'react-native-unistyles'
import { dialogs } from './dialogs'
import { lifecycle } from './lifecycle'

StyleSheet.configure({ themes: { light: {}, dark: {} } as never, settings: { adaptiveThemes: true } })

test('a later alert waits for the earlier one, and Escape ends an alert without going back', () => {
  const pressed = jest.fn()
  const back = jest.fn(() => true)
  lifecycle.onBack(back)
  dialogs.alert('First', 'Message', [{ text: 'Settings', onPress: pressed }, { text: 'Later' }])
  dialogs.alert('Second')

  // `getByRole` throws on two matches, so this also proves that the second alert is not shown yet.
  expect(screen.getByRole('alertdialog').textContent).toBe('FirstMessageSettingsLater')
  fireEvent.click(screen.getByText('Settings'))
  expect(pressed).toHaveBeenCalledTimes(1)

  // The second alert was given no buttons and gets a single OK.
  expect(screen.getByRole('alertdialog').textContent).toBe('SecondOK')
  fireEvent.keyUp(document.body, { key: 'Escape' })
  expect(screen.queryByRole('alertdialog')).toBeNull()
  expect(back).not.toHaveBeenCalled()
})
