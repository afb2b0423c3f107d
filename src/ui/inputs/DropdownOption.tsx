import { StyleSheet } from 'react-native-unistyles'
import { MenuRow, type MenuRowProps } from '@/ui/menus/MenuRow'

/** A row of the menu of a `Dropdown`. */
export const DropdownOption = (props: MenuRowProps) => (
  <MenuRow {...props} pressedColor="primary" pressedGround="primary.$5" style={styles.option} />
)

const styles = StyleSheet.create(theme => ({
  option: { paddingVertical: theme.spacing.$2 },
}))
