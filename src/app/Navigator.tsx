import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { memo, type ReactNode, Suspense, useMemo } from 'react'
import { StyleSheet } from 'react-native'
import Animated, { FadeIn } from 'react-native-reanimated'
import type { RouteName, RouteParams } from '@/core/routeNames'
import { pageOptions } from './pageOptions'
import { dualPages, fullScreenPages, mapPages } from './pages'

const Stack = createNativeStackNavigator<RouteParams>()

const pages = [...fullScreenPages, ...dualPages, ...mapPages]

// The root of the stack lets the map show through.
const Empty = () => null

// Browsers know no page transitions of their own.
const fadeIn = FadeIn.duration(180)

// A page loads its data when it mounts, so a page on top that gets other params starts anew.
function PageLayout({ params, children }: { params?: object; children: ReactNode }) {
  const key = useMemo(() => JSON.stringify(params), [params])
  return (
    <Animated.View key={key} entering={fadeIn} style={styles.page}>
      <Suspense>{children}</Suspense>
    </Animated.View>
  )
}

interface NavigatorProps {
  initialRoute: RouteName
  customWidth: number | '100%'
}

export const Navigator = memo(({ initialRoute, customWidth }: NavigatorProps) => (
  <Stack.Navigator
    initialRouteName={initialRoute}
    screenOptions={pageOptions(customWidth)}
    screenLayout={({ route, children }) => <PageLayout params={route.params}>{children}</PageLayout>}
  >
    <Stack.Screen name="Empty" component={Empty} />
    {pages.map(({ key, component }) => (
      <Stack.Screen key={key} name={key} component={component} />
    ))}
  </Stack.Navigator>
))

const styles = StyleSheet.create({ page: { flex: 1 } })
