import { createDrawerNavigator } from '@react-navigation/drawer'
import { memo, useEffect, useState } from 'react'
import { MapScreen } from '@/app/map/MapScreen'
import type { MapParams, RouteName } from '@/core/routeNames'
import { t } from '@/i18n/i18n'
import { MenuContent } from './MenuContent'

const Drawer = createDrawerNavigator<{ Map: MapParams | undefined }>()

const slideTime = 500

// The closed menu is not drawn, so that it neither flashes up in a new layout nor takes the keyboard's focus.
function useIsDrawn(status: 'open' | 'closed') {
  const [isDrawn, setDrawn] = useState(false)
  useEffect(() => {
    if (status === 'open') return setDrawn(true)
    const timer = setTimeout(() => setDrawn(false), slideTime)
    return () => clearTimeout(timer)
  }, [status])
  return isDrawn || status === 'open'
}

export const DrawerNavigator = memo(({ initialRoute }: { initialRoute: RouteName }) => {
  const [status, setStatus] = useState<'open' | 'closed'>('closed')
  const isDrawn = useIsDrawn(status)
  return (
    <Drawer.Navigator
      initialRouteName="Map"
      defaultStatus="closed"
      screenOptions={{
        headerShown: false,
        drawerPosition: 'right',
        drawerType: 'front',
        swipeEdgeWidth: 0,
        overlayAccessibilityLabel: t('close'),
        sceneStyle: { backgroundColor: 'transparent' },
        drawerStyle: {
          width: 300,
          backgroundColor: 'transparent',
          borderLeftWidth: 0,
          display: isDrawn ? 'flex' : 'none',
        },
      }}
      drawerContent={props => <MenuContent {...props} setDrawerStatusParent={setStatus} />}
    >
      <Drawer.Screen name="Map" component={MapScreen} initialParams={{ initialRoute }} />
    </Drawer.Navigator>
  )
})
