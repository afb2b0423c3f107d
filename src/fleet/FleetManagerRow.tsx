/*
 * Draws one aircraft as a line that unfolds to its details, and holds the line styles that the
 * free places share. The parent decides whether it is open: a press only calls onPress, and the
 * caret and the details follow isOpen. The facts are read-only; the button below them is what
 * changes the fleet, through onChange.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import type { FleetAircraft } from '@/contract/fleet'
import { t } from '@/i18n/i18n'
import { unbroken } from '@/i18n/unbroken'
import { Text } from '@/platform/text'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { commonStyles } from '@/ui/alwaysLight/styles'
import { ChevronDown, ChevronUp, Delete } from '@/ui/icons/icons'
import { Switch } from '@/ui/inputs/Switch'
import { FleetButton } from './FleetButton'

interface FleetManagerRowProps {
  aircraft: FleetAircraft
  /**
   * Missing for a removed aircraft; its column has a fixed width, so the names stay in line.
   */
  number?: number
  isOpen: boolean
  onPress(): void
  /** Takes the aircraft out, or back in. */
  onChange?(): void
}

/** An aircraft of the fleet; its row opens to what the server keeps about it. */
export function FleetManagerRow({ aircraft, number, isOpen, onPress, onChange }: FleetManagerRowProps) {
  const { registration, faaBlocked, removed } = aircraft
  const Caret = isOpen ? ChevronUp : ChevronDown
  return (
    <View style={[styles.row, isOpen && styles.opened]}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={onPress}
        style={styles.head}
      >
        <Text style={rowStyles.number}>{number}</Text>
        <Text
          numberOfLines={1}
          style={[commonStyles.mediumWhiteText, styles.name, removed && styles.removed]}
        >
          {[registration, faaBlocked && t('blocked')].filter(Boolean).join(' - ')}
        </Text>
        <Caret width={20} height={20} color={fixedPalette.white} />
      </TouchableOpacity>
      {isOpen && (
        <View style={styles.details}>
          <Details {...aircraft} />
          {onChange && (
            <FleetButton isDestructive={!removed} icon={removed ? undefined : Delete} onPress={onChange}>
              {t(removed ? 'unremove' : 'remove')}
            </FleetButton>
          )}
        </View>
      )}
    </View>
  )
}

/**
 * The FAA line and the renewal appear only when there is something to tell; the other two facts
 * show in either state, as a switch.
 */
const Details = ({ faaBlocked, blocked, blockedRenewal, satelliteTracking }: FleetAircraft) => (
  <>
    {faaBlocked && <Text style={commonStyles.smallWhiteText}>{t('blockedFaaSwim')}</Text>}
    <Fact label={t('selectiveUnblock')} value={blocked} />
    {!!blockedRenewal && (
      <Text style={commonStyles.smallWhiteText}>{`${t('renews')} ${blockedRenewal}`}</Text>
    )}
    <Fact label={t('satelliteAdsbAvailable')} value={satelliteTracking} />
  </>
)

/**
 * The label takes the free width and so pushes the switch to the right edge.
 */
const Fact = ({ label, value }: { label: string; value?: boolean }) => (
  <View style={styles.fact}>
    <Text style={[commonStyles.smallWhiteText, styles.name]}>{unbroken(label)}</Text>
    <Switch accessibilityLabel={label} value={value} readOnly />
  </View>
)

const bottomLine = { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: fixedPalette.darkGray }
/**
 * as const keeps 'row' and 'center' as literal types; widened to string they would not fit the
 * style types when spread below.
 */
const head = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 8,
  height: 46,
  paddingHorizontal: 12,
} as const

/** Free places look like rows, too. */
export const rowStyles = StyleSheet.create({
  line: { ...head, ...bottomLine },
  number: { ...commonStyles.smallWhiteText, width: 20, textAlign: 'right', color: fixedPalette.gray },
  weak: { ...commonStyles.mediumWhiteText, color: fixedPalette.gray },
})

/**
 * The left padding of the details, 40, is the head's padding 12, the number's width 20 and the gap
 * 8, so they begin below the name. Change these together.
 */
const styles = StyleSheet.create({
  row: bottomLine,
  opened: { backgroundColor: '#171b16' },
  head,
  name: { flex: 1 },
  removed: { textDecorationLine: 'line-through' },
  details: { gap: 14, paddingTop: 4, paddingBottom: 16, paddingLeft: 40, paddingRight: 12 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 12 },
})
