import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { isModeSplitView } from '@/ui/screen'

interface CardColumnProps {
  fullScreen: boolean // the map stands beside the page column
  children: ReactNode
}

/** Holds a card of the map. Beside the map's page column it takes the column's place. */
export const CardColumn = ({ fullScreen, children }: CardColumnProps) => (
  <View pointerEvents="box-none" style={styles.column(fullScreen ? isModeSplitView() : '100%')}>
    {children}
  </View>
)

const styles = StyleSheet.create({
  column: (width: number | '100%') => ({ position: 'absolute', top: 0, bottom: 0, left: 0, width }),
})
