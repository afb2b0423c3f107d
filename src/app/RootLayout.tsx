/*
 * Lays out the whole app: the map in its own navigation container, and the stack of pages in an
 * absolutely placed column above it. usePageColumn measures the window and hears of each change in
 * the stack, and from its answer this layout decides whether the pages stand beside the map or
 * cover it. Both containers report to navigationChanged. The outermost view is keyed by firstPage,
 * so another first page mounts everything anew.
 */
import { NavigationContainer } from '@react-navigation/native'
import { useEffect } from 'react'
import { StyleSheet as Native, View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { mapNavigationRef, navigationChanged } from '@/core/navigation'
import type { RouteName } from '@/core/routeNames'
import { useIsPictured } from '@/loading/firstPicture'
import { covered } from '@/platform/covered'
import { device } from '@/platform/device'
import { StatusBar, screen } from '@/platform/screen'
import { useSelector } from '@/store/hooks'
import { lazyPart } from '@/ui/frames/lazyPart'
import { isIOS, isIphoneNotch, isTablet } from '@/ui/screen'
import { AppAlertDialog } from './AppAlertDialog'
import { containerLook } from './containerLook'
import { DrawerNavigator } from './Drawer'
import { ScreenViews } from './ScreenViews'
import { usePageColumn } from './usePageColumn'

const PageStack = lazyPart(async () => (await import('./PageStack')).PageStack)

function useOrientationLock() {
  useEffect(() => {
    if (isIOS) return
    // The size is asked for again at every window change, since a resized window may turn from one
    // kind into the other. What onWindowChange returns is handed back as the cleanup of the
    // effect.
    const lock = () => screen.lockOrientation(isTablet() ? 'any' : 'portrait')
    lock()
    return device.onWindowChange(lock)
  }, [])
}

/** The map fills the window for good; every page opens in a column above it. */
export function RootLayout({ firstPage }: { firstPage: RouteName }) {
  const showStatusBar = useSelector(state => state.settings.showStatusBar)
  const { theme } = useUnistyles()
  const column = usePageColumn(firstPage)
  // A spacer takes up width in the row, because the column itself is absolute and pushes nothing
  // aside.
  const isRow = isTablet() || column.spacer !== undefined
  // A split width of 400 gives a column of 400 and leaves the map uncovered. With a split width of
  // 0, or while the column is covering, the column takes 100% and an open page covers the map.
  const isSplit = column.splitWidth > 0 && !column.isCovering
  const isMapCovered = column.isOpen && !isSplit
  const width = isSplit ? column.splitWidth : '100%'
  // An app that starts on the map mounts the page stack only once useIsPictured says so. With any
  // other first page the stack is needed at once.
  const hasPages = useIsPictured() || firstPage !== 'Empty'
  useOrientationLock()

  return (
    <View key={firstPage} style={[styles.app, showStatusBar && styles.belowStatusBar]}>
      <View style={[styles.content, isRow && styles.row]}>
        <StatusBar
          hidden={!showStatusBar}
          translucent={!showStatusBar}
          backgroundColor={theme.colors.background}
          barStyle={isIOS ? 'default' : theme.components.StatusBar.barStyle}
        />
        <View
          key={String(showStatusBar)}
          style={Native.absoluteFill}
          pointerEvents="none"
          onLayout={column.measure}
        />
        <AppAlertDialog />
        <ScreenViews />
        {column.spacer !== undefined && <View style={{ width: column.spacer }} pointerEvents="none" />}
        <View
          style={[styles.column, { width, left: isSplit && isIphoneNotch ? 60 : 0 }]}
          pointerEvents={column.isOpen ? 'auto' : 'none'}
        >
          {hasPages && (
            <PageStack
              initialRoute={firstPage}
              customWidth={width}
              onChange={column.handleNavigationChange}
            />
          )}
        </View>
        <View {...covered(isMapCovered)} aria-hidden={isMapCovered} style={styles.map}>
          <NavigationContainer
            ref={mapNavigationRef}
            onReady={navigationChanged}
            onStateChange={navigationChanged}
            {...containerLook}
          >
            <DrawerNavigator initialRoute={firstPage} />
          </NavigationContainer>
        </View>
      </View>
    </View>
  )
}

/** Android's window as it was at the start. A background task starts the app without one. */
const firstInsets = isIOS ? { top: 0, bottom: 0 } : device.initialInsets

/**
 * The insets of the start win over the current ones, which only step in when there were none. The
 * column needs its zIndex because the map comes later in the tree and would otherwise be drawn
 * over it.
 */
const styles = StyleSheet.create((theme, { insets }) => ({
  app: {
    flex: 1,
    backgroundColor: theme.colors.background,
    paddingTop: (firstInsets ?? insets).top,
    paddingBottom: (firstInsets ?? insets).bottom,
  },
  belowStatusBar: {
    borderTopWidth: isIOS && !isIphoneNotch ? 22 : 0,
    borderTopColor: theme.colors.background,
  },
  content: { flex: 1 },
  row: { flexDirection: 'row' },
  column: { position: 'absolute', top: 0, height: '100%', zIndex: 3 },
  // The closed side menu lies beside it. Browsers scroll to what gets the focus, unless the rest is clipped.
  map: { flex: 1, overflow: 'hidden', _web: { overflow: 'clip' } },
}))
