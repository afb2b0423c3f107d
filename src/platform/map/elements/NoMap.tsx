import { StyleSheet, View } from 'react-native'
import { Text } from '@/platform/text'

/** Stands in for the map where the browser cannot draw one. */
export const NoMap = () => (
  <View style={styles.ground}>
    <Text role="alert" style={styles.text}>
      This browser cannot draw the map. Switch its hardware acceleration (WebGL) on, or take another browser.
    </Text>
  </View>
)

const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', padding: 72 },
  text: {
    maxWidth: 320,
    padding: 16,
    borderRadius: 12,
    fontFamily: 'FiraSans-Regular, system-ui, sans-serif',
    fontSize: 16,
    lineHeight: 23,
    textAlign: 'center',
    color: '#fcfcfc',
    backgroundColor: '#27312a',
  },
})
