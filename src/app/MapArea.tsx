import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { covered } from '@/platform/covered'

/** The map with its controls. Below the open menu it is out of reach of the keyboard and of screen readers. */
export const MapArea = ({ isCovered, children }: { isCovered: boolean; children: ReactNode }) => (
  <View {...covered(isCovered)} style={styles.area}>
    {children}
  </View>
)

const styles = StyleSheet.create({
  // Buttons wait beside it. Browsers would scroll the navigator's frame to one that they bring into view.
  area: { flex: 1, _web: { overflow: 'clip' } },
})
