import { createDrawerNavigator } from '@react-navigation/drawer'
import { memo, useCallback, useEffect, useRef, useState } from 'react'
import { useWindowDimensions } from 'react-native'
import type { MapParams, RouteName } from '@/core/routeNames'
import { MapScreen } from '@/map/screen/MapScreen'
import { useSelector } from '@/store/hooks'
import { MenuContent } from './MenuContent'

const Drawer = createDrawerNavigator<{ Map: MapParams | undefined }>()

const slideTime = 500

// The closed panel is transparent, so that it never flashes up while the layout changes.
function usePanelVisibility(status: 'open' | 'closed' | undefined) {
  const [isVisible, setVisible] = useState(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const { width, height } = useWindowDimensions()
  const isStackOpen = useSelector(state => state.mapCards.isStackOpen)
  const splitViewFocus = useSelector(state => state.mapCards.splitViewFocus)
  const layout = `${width > height} ${isStackOpen} ${splitViewFocus}`

  const later = useCallback((visible: boolean) => {
    clearTimeout(timer.current)
    timer.current = setTimeout(() => setVisible(visible), slideTime)
  }, [])

  // biome-ignore lint/correctness/useExhaustiveDependencies: the layout is only watched.
  useEffect(() => {
    setVisible(false)
    later(true)
  }, [layout, later])

  useEffect(() => {
    if (status === 'closed') return later(false)
    clearTimeout(timer.current)
    setVisible(true)
  }, [status, later])

  useEffect(() => () => clearTimeout(timer.current), [])

  return isVisible
}

export const DrawerNavigator = memo(({ initialRoute }: { initialRoute: RouteName }) => {
  const [status, setStatus] = useState<'open' | 'closed'>()
  const isVisible = usePanelVisibility(status)
  return (
    <Drawer.Navigator
      initialRouteName="Map"
      defaultStatus="closed"
      screenOptions={{
        headerShown: false,
        drawerPosition: 'right',
        drawerType: 'front',
        swipeEdgeWidth: 0,
        sceneStyle: { backgroundColor: 'transparent' },
        drawerStyle: {
          width: 300,
          backgroundColor: 'transparent',
          borderLeftWidth: 0,
          opacity: isVisible ? 1 : 0,
        },
      }}
      drawerContent={props => <MenuContent {...props} setDrawerStatusParent={setStatus} />}
    >
      <Drawer.Screen name="Map" component={MapScreen} initialParams={{ initialRoute }} />
    </Drawer.Navigator>
  )
})
