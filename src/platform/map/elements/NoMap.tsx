/*
 * Fills its parent with a centred notice; the alert role lets screen readers announce it.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/platform/text'

/** Stands in for the map where the browser cannot draw one. */
export const NoMap = ({ children }: { children?: string }) => (
  <View style={styles.ground}>
    <Text role="alert" style={styles.text}>
      {children}
    </Text>
  </View>
)

/**
 * On narrow screens the padding decides the width of the box: 360 points leave 360 - 2 * 72 = 216,
 * less than its maxWidth.
 */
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
