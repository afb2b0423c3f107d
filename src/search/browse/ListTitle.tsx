import { StyleSheet } from 'react-native-unistyles'
import { HeaderRow } from '@/ui/boxes/HeaderRow'

/** The title of a group in a list of airports or airlines. */
export const ListTitle = ({ children }: { children: string }) => (
  <HeaderRow styles={styles}>{children}</HeaderRow>
)

const styles = StyleSheet.create(({ spacing }) => ({
  headerRow: { paddingTop: spacing.$4, paddingHorizontal: spacing.$2 },
}))
