/*
 * Draws a bar of 32 by 4 in the middle of a strip 16 high. The caller's props and style go to the
 * strip, not to the bar.
 */
import { View, type ViewProps } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'

/** The bar by which a sheet is pulled. */
export function SheetHandle({ style, ...viewProps }: ViewProps) {
  return (
    <View {...viewProps} style={[styles.area, style]}>
      <View style={styles.bar} />
    </View>
  )
}

const styles = StyleSheet.create(theme => ({
  area: { height: 16, alignItems: 'center', justifyContent: 'center' },
  bar: { width: 32, height: 4, borderRadius: 4, backgroundColor: theme.colors.stroke.weak },
}))
