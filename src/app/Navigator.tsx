/*
 * Builds the stack of pages that lies over the map. The entries of three lists are turned into
 * components when the module loads; Navigator registers each under its key and wraps each screen
 * in PageLayout.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { memo } from 'react'
import type { RouteName, RouteParams } from '@/core/routeNames'
import { lazyPart } from '@/ui/frames/lazyPart'
import { lazyPage } from './lazyPage'
import { lazySheet } from './lazySheet'
import { PageLayout } from './PageLayout'
import { pageOptions } from './pageOptions'
import { dualPages, fullScreenPages, mapPages, type PageEntry } from './pages'

const Stack = createNativeStackNavigator<RouteParams>()

/**
 * A sheet title decides first, so comesUnasked has no effect on an entry that has one.
 */
function componentOf({ load, sheetTitle, comesUnasked }: PageEntry) {
  if (sheetTitle) return lazySheet(sheetTitle, load)
  return comesUnasked ? lazyPart(load) : lazyPage(load)
}

/**
 * Made once, outside the component. Made anew at each draw, they would be new types to React,
 * which would unmount the open page and lose its state.
 */
const pages = [...fullScreenPages, ...dualPages, ...mapPages].map(page => ({
  key: page.key,
  component: componentOf(page),
}))

// The root of the stack lets the map show through.
const Empty = () => null

interface NavigatorProps {
  initialRoute: RouteName
  customWidth: number | '100%'
}

export const Navigator = memo(({ initialRoute, customWidth }: NavigatorProps) => (
  <Stack.Navigator
    initialRouteName={initialRoute}
    screenOptions={pageOptions(customWidth)}
    screenLayout={({ route, children }) => <PageLayout route={route}>{children}</PageLayout>}
  >
    <Stack.Screen name="Empty" component={Empty} />
    {pages.map(({ key, component }) => (
      <Stack.Screen key={key} name={key} component={component} />
    ))}
  </Stack.Navigator>
))
