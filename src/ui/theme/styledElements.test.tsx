/*
 * Checks that a scroll view leaves no element behind in the styling library's sets once it is
 * unmounted. It is drawn twice, with different styles, because only a repeated drawing leads to
 * the case that `letGoOfClosedPages` handles.
 */
import './register'
import { render } from '@testing-library/react'
import { act } from 'react'
import { StyleSheet, UnistylesRuntime } from 'react-native-unistyles'

// The build puts it in the place of the one of react-native.
const { ScrollView } = jest.requireActual('react-native-unistyles/components/native/ScrollView.js')

test('no element of a closed page stays in memory', async () => {
  const { rerender, unmount } = render(<ScrollView style={styles.list} />)
  rerender(<ScrollView style={[styles.list, styles.wide]} />)
  const { registry } = (UnistylesRuntime as any).services
  // Gathers the elements of every class, so one left under an earlier class name is found too.
  const elements = () => [...registry.stylesCounter.values()].flatMap(wearers => [...wearers])
  expect(elements()).toHaveLength(1)

  // The clean-up waits in a microtask until the element is off the page; the awaited `act` lets it
  // run before the check.
  await act(async () => unmount())
  expect(elements()).toEqual([])
})

/**
 * May stand below its use, since the test's body runs after the module has loaded.
 */
const styles = StyleSheet.create({ list: { padding: 1 }, wide: { width: '100%' } })
