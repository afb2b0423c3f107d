/*
 * Holds the navigation container of all pages and passes on each change of its state, first to its
 * owner and then to the navigation module.
 */
import { NavigationContainer, type NavigationState } from '@react-navigation/native'
import type { ComponentProps } from 'react'
import { navigationChanged, stackNavigationRef } from '@/core/navigation'
import { containerLook } from './containerLook'
import { Navigator } from './Navigator'

interface PageStackProps extends ComponentProps<typeof Navigator> {
  onChange(state?: NavigationState): void
}

/** All pages, above the map. */
export const PageStack = ({ onChange, ...props }: PageStackProps) => (
  <NavigationContainer
    ref={stackNavigationRef}
    onReady={navigationChanged}
    onStateChange={state => {
      // The owner takes in the new state before navigationChanged is called.
      onChange(state)
      navigationChanged()
    }}
    {...containerLook}
  >
    <Navigator {...props} />
  </NavigationContainer>
)
