/*
 * Shows the map logo in two forms and the wordmark, with a small Redux store that a button drives
 * through one fetch.
 */
import { Provider } from 'react-redux'
import { type Action, legacy_createStore as createStore } from 'redux'
import { Button } from '@/ui/buttons/Button'
import { Example, Section } from '@/ui/gallery/Section'
import { Flex } from '@/ui/layout/Flex'
import { Logo, TovrenWordmark } from '@/ui/MapLogo'

/**
 * The state is the boolean itself and depends on the last action alone. Redux's own first action
 * is not 'fetch', so the store starts at false without an initial state.
 */
const store = createStore<boolean, Action>((_, { type }) => type === 'fetch')

/**
 * One press takes the state from false to true and straight back, which leaves it ready for the
 * next press.
 */
function fetchOnce() {
  store.dispatch({ type: 'fetch' })
  store.dispatch({ type: 'done' })
}

export function MapLogos() {
  return (
    <Section title="Map logo">
      <Provider store={store}>
        <Example name="Logo" column>
          <Flex align="start" gap="$4" p="$4" style={{ backgroundColor: '#262c24' }}>
            <Logo isFetching={store.getState} />
            <Logo logo="menu" isFetching={store.getState} />
            <TovrenWordmark width={120} tovrenColor="#A0DA30" />
          </Flex>
          <Button onPress={fetchOnce}>Fetch aircraft</Button>
        </Example>
      </Provider>
    </Section>
  )
}
