/*
 * Sets up what one page needs to be shown by itself: a stack with a single screen, a navigation
 * container and a store. The story lists the last two as decorators, while Default brings only the
 * stack and relies on its caller for the rest.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { type ComponentType, useState } from 'react'
import { Provider } from 'react-redux'
import { PersistGate } from 'redux-persist/integration/react'
import { AirlinePage } from '@/airlines/AirlinePage'
import { pageOptions } from '@/app/pageOptions'
import { makeStore } from '@/app/store'

// What a component needs around it to be looked at alone.

const { Navigator, Screen } = createNativeStackNavigator<Record<string, object | undefined>>()

interface StackProps {
  component: ComponentType<any>
  name: string
  params?: object
}

/**
 * The params arrive as the initial ones of the route, so the component reads them as if it had
 * been navigated to.
 */
export function Stack({ component, name, params }: StackProps) {
  return (
    <Navigator screenOptions={pageOptions('100%')}>
      <Screen name={name} component={component} initialParams={params} />
    </Navigator>
  )
}

export const Navigation = (Story: ComponentType) => (
  <NavigationContainer>
    <Story />
  </NavigationContainer>
)

export function StoreWrapper(Story: ComponentType) {
  return <WithOwnStore story={Story} />
}

function WithOwnStore({ story: Story }: { story: ComponentType }) {
  // Passed uncalled, makeStore runs only for the first render, so the store lasts as long as the
  // component. The gate holds the story back until the saved state is restored.
  const [{ store, persistor }] = useState(makeStore)
  return (
    <Provider store={store}>
      <PersistGate persistor={persistor}>
        <Story />
      </PersistGate>
    </Provider>
  )
}

export function Default() {
  return (
    <Stack component={AirlinePage} name="NewAirlinePage" params={{ icao: 'DAL', name: 'Delta Air Lines' }} />
  )
}

export const story = {
  title: 'airline/AirlinePage',
  args: {},
  argTypes: {},
  decorators: [StoreWrapper, Navigation],
}
