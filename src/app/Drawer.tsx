/*
 * Puts the map into a drawer navigator as its only screen, with the menu in a drawer on the right.
 * MenuContent reads the status of the drawer inside the navigator and hands it up through
 * setDrawerStatusParent. The copy kept here opens the dialog, covers the map and decides whether
 * the drawer can be seen.
 */
import { createDrawerNavigator } from '@react-navigation/drawer'
import { memo, useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { MapScreen } from '@/app/map/MapScreen'
import { closeDrawer } from '@/core/navigation'
import type { MapParams, RouteName } from '@/core/routeNames'
import { t } from '@/i18n/i18n'
import { useTexts } from '@/i18n/useTexts'
import { useIsPictured } from '@/loading/firstPicture'
import { lazyPart } from '@/ui/frames/lazyPart'
import { SheetDialog } from '@/ui/sheets/SheetDialog'
import { MapArea } from './MapArea'

const MenuContent = lazyPart(async () => (await import('./MenuContent')).MenuContent)

const Drawer = createDrawerNavigator<{ Map: MapParams | undefined }>()

/**
 * Milliseconds for which a closing menu stays visible, so that it can be seen sliding out.
 */
const slideTime = 500

// The closed menu lies beside the window: unseen there, its shadow does not fall on the map.
function useIsSeen(isOpen: boolean) {
  const [isSeen, setSeen] = useState(false)
  useEffect(() => {
    if (isOpen) return setSeen(true)
    const timer = setTimeout(() => setSeen(false), slideTime)
    // Reopened after 200 ms, the menu must lose the old timer. Otherwise isSeen would turn false
    // while it is open, and the next closing would hide it at once.
    return () => clearTimeout(timer)
  }, [isOpen])
  // The effect runs only after the draw in which isOpen turns true, so isOpen itself has to count
  // here.
  return isSeen || isOpen
}

export const DrawerNavigator = memo(({ initialRoute }: { initialRoute: RouteName }) => {
  const [status, setStatus] = useState<'open' | 'closed'>('closed')
  const isOpen = status === 'open'
  const isSeen = useIsSeen(isOpen)
  // Until this is true MenuContent is not drawn, and with it nothing reports a status: it stays
  // "closed".
  const isPictured = useIsPictured()
  useTexts()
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
        sceneStyle: styles.clear,
        drawerStyle: [styles.clear, styles.menu, !isSeen && styles.unseen],
      }}
      screenLayout={({ children }) => <MapArea isCovered={isOpen}>{children}</MapArea>}
      drawerContent={() => (
        <SheetDialog isOpen={isOpen} label={t('more')} onEscape={closeDrawer}>
          {isPictured && <MenuContent setDrawerStatusParent={setStatus} />}
        </SheetDialog>
      )}
    >
      <Drawer.Screen name="Map" component={MapScreen} initialParams={{ initialRoute }} />
    </Drawer.Navigator>
  )
})

const styles = StyleSheet.create({
  clear: { backgroundColor: 'transparent' },
  menu: { width: 300, borderLeftWidth: 0 },
  unseen: { opacity: 0 },
})
