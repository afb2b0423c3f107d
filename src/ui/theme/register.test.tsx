/*
 * Follows a change of theme to the two places where it has to show: a component that reads the
 * theme, and the variables in the page's style element. The themes must be configured before a
 * component asks for one, so the import of `register` comes first.
 */
import './register'
import { render, screen } from '@testing-library/react'
import { act } from 'react'
import { Text } from 'react-native'
import { useUnistyles } from 'react-native-unistyles'
import { appearance } from '@/platform/appearance'

const Ground = () => <Text>{useUnistyles().theme.colors.background}</Text>
const pageColor = () => {
  // biome-ignore lint/performance/useDomNodeTextContent: the library writes it, and no browser is here to make text of it.
  const { innerText } = document.getElementById('unistyles-web')!
  // Reads the value of the `--background` variable, or undefined if the page has none.
  return /--background:(#\w+)/.exec(innerText)?.[1]
}

test('a switch of the theme reaches the page and every component that reads it', () => {
  render(<Ground />)
  const shown = () => [screen.getByText(/#/).textContent, pageColor()]
  expect(shown()).toEqual(['#FCFCFC', '#FCFCFC'])

  // `act` lets React finish redrawing before the text is compared.
  act(() => appearance.setTheme('dark'))
  expect(shown()).toEqual(['#121A14', '#121A14'])

  // Dark was set by hand; turning the adaptive mode on has to bring the light theme back.
  act(() => appearance.setAdaptive(true))
  expect(shown()).toEqual(['#FCFCFC', '#FCFCFC'])
})
