/*
 * Shows the map over the whole screen with a menu button at the lower right that toggles the
 * drawer. The map starts at the region found in the store at render time, which is read without
 * subscribing, so later changes of the region do not render the screen again.
 */
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { toggleDrawer } from '@/core/navigation'
import { MapView } from '@/platform/map/MapView'
import { screen } from '@/platform/screen'
import { getState } from '@/store/access'
import { PressableBox } from '@/ui/layout/PressableBox'
import { B2 } from '@/ui/text/Type'

/**
 * Runs on layout, half a second after which the splash goes.
 */
const hideSplash = () => setTimeout(() => screen.hideSplash(), 500)

export function MapScreen() {
  return (
    <View style={styles.screen} onLayout={hideSplash}>
      <MapView
        testID="map"
        mapType="standard"
        initialRegion={getState().mapRegion.region}
        style={styles.map}
      />
      <View style={styles.menu}>
        <PressableBox onPress={toggleDrawer}>
          <B2>Menu</B2>
        </PressableBox>
      </View>
    </View>
  )
}

const styles = StyleSheet.create(theme => ({
  screen: { flex: 1 },
  map: { flex: 1 },
  menu: {
    position: 'absolute',
    right: theme.spacing.$4,
    bottom: theme.spacing.$6,
    borderRadius: theme.radius.button,
    backgroundColor: theme.colors.background,
  },
}))
