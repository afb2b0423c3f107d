/*
 * Draws the icon and label of a tab, with an indicator below them that is coloured while the tab
 * is active. The indicator is laid out in both states and only its colour changes, so choosing a
 * tab moves nothing. Its foot hangs below the content by the padding that `TabItem` puts around
 * it, which brings it to the tab's lower edge.
 */
import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import type { IconComponent } from '@/ui/icons/glyph'
import { Flex } from '@/ui/layout/Flex'
import { Bt2 } from '@/ui/text/Type'

interface TabOptionProps {
  label?: string
  icon?: IconComponent
  active?: boolean
}

export function TabOption({ label, icon: Glyph, active = false }: TabOptionProps) {
  const { colors } = useUnistyles().theme
  return (
    <Flex row center pv="$1" style={styles.tab}>
      <View style={styles.air} />
      <Flex row center shrink={1} gap="$2">
        {Glyph && <Glyph width={16} height={16} color={active ? colors.primary.$100 : colors.text.strong} />}
        {!!label && (
          <Bt2
            adjustsFontSizeToFit
            color={active ? 'primary' : 'text.strong'}
            align="center"
            allowFontScaling={false}
            numberOfLines={1}
            style={styles.label}
          >
            {label}
          </Bt2>
        )}
      </Flex>
      <View style={styles.air} />
      <View style={styles.foot}>
        <View style={[styles.indicator, active && styles.active]} />
      </View>
    </Flex>
  )
}

/** What the tab bar leaves around the labels of its tabs. */
export const TAB_PADDING = 10
/**
 * Counts the padding in: 48 less 10 above and 10 below leaves the content at least 28.
 */
export const TAB_HEIGHT = 48

/**
 * The 6 taken from each `air` is the tab's own side padding, so together they make `$4` until
 * space runs short.
 */
const styles = StyleSheet.create(theme => ({
  tab: { maxWidth: '100%', minHeight: TAB_HEIGHT - 2 * TAB_PADDING, paddingHorizontal: 6 },
  // Gives way before the letters do.
  air: { flexShrink: 100_000, width: theme.spacing.$4 - 6 },
  label: { flexShrink: 1 },
  // Phones measure a share of the width from this alone: they know the tab's own too late.
  foot: { position: 'absolute', right: 0, bottom: -TAB_PADDING, left: 0, alignItems: 'center' },
  indicator: {
    width: '80%',
    minWidth: 50,
    height: 6,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
  },
  active: { backgroundColor: theme.colors.primary.$100 },
}))
