/*
 * Draws one preset as a row with its name, a badge with the number of filter groups and a delete
 * button. It keeps no state: the parent says whether the preset is active or being deleted, and
 * hears of presses through onPress and onRemove.
 */
import { Pressable } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { t } from '@/i18n/i18n'
import { IconButton } from '@/ui/buttons/IconButton'
import { Check, Delete } from '@/ui/icons/icons'
import { Loader } from '@/ui/images/Loader'
import { Flex } from '@/ui/layout/Flex'
import { B4, Bt2 } from '@/ui/text/Type'

interface PresetItemProps {
  name: string
  /** Groups of filters, such as the sources. */
  numberOfFilters: number
  /** It filters the map. */
  active?: boolean
  /**
   * While this is set the row fades to half opacity, can't be pressed, and shows a loader in place
   * of the delete button, so neither callback can fire a second time.
   */
  isDeleting?: boolean
  onPress(): void
  onRemove(): void
}

export function PresetItem({
  name,
  numberOfFilters,
  active = false,
  isDeleting = false,
  onPress,
  onRemove,
}: PresetItemProps) {
  // The delete button stands beside the Pressable, not inside it, so a press on it does not also
  // apply the preset.
  return (
    <Flex row align="center" pr="$2" style={styles.row(active, isDeleting)}>
      <Pressable
        accessibilityRole="button"
        aria-pressed={active}
        disabled={isDeleting}
        onPress={onPress}
        style={({ pressed }) => [styles.area, pressed && styles.pressed]}
      >
        {active && <Check width={16} height={16} color="primary" />}
        <Bt2 numberOfLines={1} color={active ? 'primary' : 'text.strong'} style={styles.name}>
          {name}
        </Bt2>
        <Flex center style={styles.badge(active)}>
          <B4 color="background">{numberOfFilters}</B4>
        </Flex>
      </Pressable>
      {isDeleting ? (
        <Loader size={18} color={active ? 'primary' : 'text.weak'} />
      ) : (
        <IconButton
          icon={Delete}
          iconSize={18}
          withBackgroundColor={false}
          accessibilityLabel={`${t('delete')} ${name}`}
          onPress={onRemove}
        />
      )}
    </Flex>
  )
}

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  // The styles that depend on props are functions and must be called in the markup, as in
  // styles.row(active, isDeleting); the others are plain objects.
  row: (active: boolean, isDeleting: boolean) => ({
    height: 48,
    borderRadius: radius.box,
    backgroundColor: active ? colors.primary.$20 : colors.fill,
    opacity: isDeleting ? 0.5 : 1,
  }),
  area: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.$2,
    height: '100%',
    paddingHorizontal: spacing.$3,
    borderRadius: radius.box,
  },
  pressed: { backgroundColor: colors.gray.$15 },
  name: { flexShrink: 1 },
  // A radius of 8 is half of the 16 by 16 box, which makes the badge a circle. Keep the three
  // numbers in step.
  badge: (active: boolean) => ({
    width: 16,
    height: 16,
    borderRadius: 8,
    backgroundColor: active ? colors.primary.$100 : colors.text.weak,
  }),
}))
