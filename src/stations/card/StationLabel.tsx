/*
 * Draws one row of the list of synced stations: flag, serial, distance and address. The row only
 * reports a press, and its owner decides what happens then.
 */
import { Pressable } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import type { StationInfo } from '@/contract/stations'
import { geoUnits } from '@/format/geoUnits'
import { useSelector } from '@/store/hooks'
import { Flag } from '@/ui/images/Flag'
import { Flex } from '@/ui/layout/Flex'
import { B2, B3 } from '@/ui/text/Type'

interface StationLabelProps {
  /**
   * The type of one entry of the mlat list. The list may be missing, hence NonNullable before the
   * index.
   */
  data: NonNullable<StationInfo['mlat']>[number]
  onPress(): void
}

/** A station in a list, with how far away it stands. */
export function StationLabel({ data, onPress }: StationLabelProps) {
  const units = useSelector(state => state.settings.units)
  const { SN, distance, address, country_code, country } = data
  // The distance is in nautical miles. With NM chosen the number is printed as it came, and other
  // units go through the conversion. The double negation matters for a distance of 0: a bare 0
  // would be rendered as a child outside a text, which React Native does not accept.
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Flag countryCode={country_code || country} size="sm" />
      <Flex flex={1}>
        <Flex row align="center" justify="space-between" gap="$2">
          <B2 code color="primary">
            {SN}
          </B2>
          {!!distance && (
            <B3 code transform="none">
              {units.distance === 'NM'
                ? `${distance} NM`
                : geoUnits.convertDistance({ orgValue: distance, orgUnit: 'NM', units })}
            </B3>
          )}
        </Flex>
        {!!address && (
          <B3 weak numberOfLines={1}>
            {address}
          </B3>
        )}
      </Flex>
    </Pressable>
  )
}

/**
 * The minimum height keeps a row without an address from shrinking to its single line. The border
 * is at the top, so the first row is also parted from what stands above it.
 */
const styles = StyleSheet.create(theme => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.spacing.$3,
    minHeight: 56,
    paddingHorizontal: theme.spacing.$4,
    paddingVertical: theme.spacing.$2,
    borderTopWidth: 1,
    borderTopColor: theme.colors.stroke.weak,
  },
  pressed: { backgroundColor: theme.colors.fill },
}))
