/*
 * Shows the default story alone on a page, in a navigation tree independent of any around it,
 * since the story brings a navigator but no container.
 */
import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native'
import { useEffect } from 'react'
import { SafeAreaView } from 'react-native-safe-area-context'
import { useUnistyles } from 'react-native-unistyles'
import { appearance } from '@/platform/appearance'
import { screen } from '@/platform/screen'
import { Default } from './story'

export function PlaygroundPage() {
  const { theme } = useUnistyles()
  // Runs once after mounting: it sets the theme and hides the splash screen, which would otherwise
  // stay for want of the usual start.
  useEffect(() => {
    appearance.setInitialTheme('light')
    appearance.setAdaptive(true)
    screen.hideSplash()
  }, [])

  return (
    <SafeAreaView style={{ flex: 1, backgroundColor: theme.colors.background }}>
      <NavigationIndependentTree>
        <NavigationContainer documentTitle={{ enabled: false }}>
          <Default />
        </NavigationContainer>
      </NavigationIndependentTree>
    </SafeAreaView>
  )
}
