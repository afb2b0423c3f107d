// Shows the kit alone, outside of the app.
import '@/ui/theme/register'
import { registerRootComponent } from 'expo'
import { useEffect, useState } from 'react'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { StyleSheet } from 'react-native-unistyles'
import { loadFonts } from '@/platform/fonts'
import { ScrollView } from '@/platform/scroll'
import { Gallery } from './Gallery'

function GalleryPage() {
  // Holds the gallery back until the fonts are there, so that its texts are not first measured
  // without them. Until then the page shows just its ground.
  const [ready, setReady] = useState(false)
  // The empty list of dependencies starts the loading once, after the first render.
  useEffect(() => {
    loadFonts().then(() => setReady(true))
  }, [])
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <ScrollView style={styles.page}>{ready && <Gallery />}</ScrollView>
    </GestureHandlerRootView>
  )
}

const styles = StyleSheet.create(theme => ({
  page: { backgroundColor: theme.colors.fill },
}))

// Runs when the module is loaded and makes this page the root component, so importing this module
// has that effect too.
registerRootComponent(GalleryPage)
