/*
 * Draws a date and time in UTC as a button that looks pressed while its end of the range is being
 * edited.
 */
import { Pressable } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { B3 } from '@/ui/text/Type'
import { shownDate } from './dates'

interface DateButtonProps {
  label: string
  /**
   * The text ends with a non-breaking space and UTC, so a line break cannot part the zone from the
   * time.
   */
  value: number // ms
  isEdited: boolean
  onPress(): void
}

/** One end of the range; a press lets the calendar change it. */
export function DateButton({ label, value, isEdited, onPress }: DateButtonProps) {
  // Has to change together with the background below, or the text would lose its contrast.
  const color = isEdited ? 'primary.foreground' : 'foreground'
  return (
    <Pressable
      accessibilityRole="button"
      aria-pressed={isEdited}
      onPress={onPress}
      style={styles.box(isEdited)}
    >
      <B3 bold color={color}>
        {label}
      </B3>
      <B3 color={color}>{`${shownDate(value)}\u00a0UTC`}</B3>
    </Pressable>
  )
}

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  // The border keeps its width in both states and only changes color, so a press does not shift
  // the layout.
  box: (isEdited: boolean) => ({
    flex: 1,
    paddingVertical: spacing.$2,
    paddingHorizontal: spacing.$3,
    borderWidth: 1,
    borderColor: isEdited ? colors.primary.$100 : colors.stroke.strong,
    borderRadius: radius.box,
    backgroundColor: isEdited ? colors.primary.$100 : colors.background,
  }),
}))
