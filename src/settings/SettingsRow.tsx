import { Pressable } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { ChevronRight } from '@/ui/icons/icons'
import { Flex } from '@/ui/layout/Flex'
import { B1, B4 } from '@/ui/text/Type'

export const rowHeight = 48

interface SettingsRowProps {
  label: string
  hint: string
  onPress(): void
}

/** Leads to a page of further settings. */
export function SettingsRow({ label, hint, onPress }: SettingsRowProps) {
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Flex shrink={1}>
        <B1>{label}</B1>
        <B4 weak>{hint}</B4>
      </Flex>
      <ChevronRight width={20} height={20} color="text.strong" />
    </Pressable>
  )
}

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.$2,
    minHeight: rowHeight,
    // The tint of a press reaches beyond the text, which stays in line with the other rows.
    marginHorizontal: -spacing.$2,
    paddingLeft: spacing.$2,
    paddingRight: spacing.$1,
    borderRadius: radius.listItem,
  },
  pressed: { backgroundColor: colors.gray.$5 },
}))
