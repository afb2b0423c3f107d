/*
 * Draws the bar at the top of the fleet panel: an arrow, a title with the number of aircraft, and
 * a close button. Whether the panel is expanded is decided by the parent, which passes the state
 * and the two callbacks. The arrow toggles the panel, while the title expands it first and opens
 * the fleet manager once it is expanded. Closing goes back to the live map.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { navigate } from '@/core/navigation'
import { t } from '@/i18n/i18n'
import { showLiveMap } from '@/map/mapMode'
import { Text } from '@/platform/text'
import { useSelector } from '@/store/hooks'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { commonStyles } from '@/ui/alwaysLight/styles'
import { ChevronDown, ChevronUp, Close, FleetTracker, Settings } from '@/ui/icons/icons'
import { isIOS } from '@/ui/screen'
import { fleetSize } from './fleet'

interface FleetBarProps {
  isExpanded: boolean
  onExpand(): void
  onCollapse(): void
}

const openManager = () => navigate('FleetManager')

/** The head of the fleet's panel, all that shows of it while it is collapsed. */
export function FleetBar({ isExpanded, onExpand, onCollapse }: FleetBarProps) {
  // Selects the size and not the fleet itself, so a fleet that changes without changing its size
  // does not redraw the bar.
  const size = useSelector(state => fleetSize(state.user.data.fleet))
  // Needed on iOS while expanded, when the padding keeps the buttons below the status bar.
  const { top } = useSafeAreaInsets()
  const title = `${t('fleetTracker')} (${size})`
  const Arrow = isExpanded ? ChevronDown : ChevronUp
  // The middle button is labelled as the fleet manager when expanded, because that is where a
  // press leads. Collapsed, it has no label of its own and is read by its visible title.
  return (
    <View style={[styles.bar, isIOS && isExpanded && { paddingTop: top }]}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={title}
        aria-expanded={isExpanded}
        onPress={isExpanded ? onCollapse : onExpand}
        style={styles.button}
      >
        <Arrow width={24} height={24} color={fixedPalette.white} />
      </TouchableOpacity>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={isExpanded ? t('fleetManager') : undefined}
        onPress={isExpanded ? openManager : onExpand}
        style={[styles.title, !isExpanded && styles.wholeBar]}
      >
        <FleetTracker width={22} height={22} color={fixedPalette.white} />
        <Text
          adjustsFontSizeToFit
          allowFontScaling={false}
          numberOfLines={1}
          style={[commonStyles.mediumWhiteText, styles.text]}
        >
          {title}
        </Text>
        {isExpanded && <Settings width={20} height={20} color={fixedPalette.white} />}
      </TouchableOpacity>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={t('close')}
        onPress={showLiveMap}
        style={styles.button}
      >
        <Close width={20} height={20} color={fixedPalette.white} />
      </TouchableOpacity>
    </View>
  )
}

/**
 * The outer buttons are 60 points wide each, so a bar of 360 leaves 240 for the title. It fills
 * that room when collapsed and otherwise takes no more than its text and icons need.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    backgroundColor: fixedPalette.black,
  },
  button: { alignItems: 'center', justifyContent: 'center', width: 60, height: 60 },
  title: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 8, height: 60 },
  text: { flexShrink: 1 },
  wholeBar: { flexGrow: 1, justifyContent: 'center' },
})
