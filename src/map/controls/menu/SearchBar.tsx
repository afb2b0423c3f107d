/*
 * Draws a bar with an icon and a word that passes its presses to the caller. It holds no text and
 * no state of its own.
 */
import { Pressable } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { t } from '@/i18n/i18n'
import { Radar } from '@/ui/icons/icons'
import { B1 } from '@/ui/text/Type'

/** Looks like a field, and opens the search that has the real one. */
export function SearchBar({ onPress }: { onPress(): void }) {
  const { colors } = useUnistyles().theme
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      testID="search-bar"
      style={({ pressed }) => [styles.bar, pressed ? styles.pressed : styles.raised]}
    >
      <Radar width={32} height={32} color={colors.text.weak} />
      <B1 weak>{t('search')}</B1>
    </Pressable>
  )
}

/**
 * A bar is either raised or pressed: the press takes the shadow away and changes the ground. The
 * pressed style has to come after the bar's in the list, or the plain fill would win.
 */
const styles = StyleSheet.create(({ colors, radius, shadows, spacing }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.$2,
    height: 48,
    paddingHorizontal: spacing.$2,
    borderRadius: radius.box,
    backgroundColor: colors.fill,
  },
  raised: shadows.$3,
  pressed: { backgroundColor: colors.stroke.weak },
}))
