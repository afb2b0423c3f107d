/*
 * Draws the top row of the live airport panel: an icon, a title that takes the spare width, and a
 * button with the airport's codes. The user's units decide which code comes first, and a press on
 * the button is passed on to the caller's `onPress`. The row keeps no state of its own.
 */
import { Pressable, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { useUnits } from '@/core/useUnits'
import { t } from '@/i18n/i18n'
import type { LiveAirport } from '@/map/airportLiveSlice'
import { Text } from '@/platform/text'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { commonStyles } from '@/ui/alwaysLight/styles'
import { AirportNext, Settings } from '@/ui/icons/icons'

interface LiveHeaderProps {
  airport: LiveAirport | null
  /** Asks for another airport. */
  onPress(): void
}

export function LiveHeader({ airport, onPress }: LiveHeaderProps) {
  const isIata = useUnits().units.designator === 'iata'
  // With IATA units the codes read "LIS/LPPT", with others "LPPT/LIS". A null airport makes
  // `codes` null, which leaves the button out. An empty code is filtered out before the join, so
  // no slash is left over.
  const codes = airport && (isIata ? [airport.iata, airport.icao] : [airport.icao, airport.iata])
  return (
    <View style={styles.header}>
      <AirportNext height={20} color={fixedPalette.black} />
      <Text role="heading" numberOfLines={1} style={[commonStyles.titleBBlackText, styles.title]}>
        {t('airportLiveMovements')}
      </Text>
      {codes && (
        <Pressable
          accessibilityRole="button"
          accessibilityHint={t('searchAirports')}
          onPress={onPress}
          style={styles.codes}
        >
          <Text style={commonStyles.mediumBigBoldText}>{codes.filter(Boolean).join('/')}</Text>
          <Settings width={22} height={22} color={fixedPalette.black} />
        </Pressable>
      )}
    </View>
  )
}

const styles = StyleSheet.create(theme => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 48,
    paddingLeft: 12,
    borderTopWidth: 2,
    borderTopColor: theme.colors.primary.$100,
    borderBottomWidth: 1,
    borderBottomColor: fixedPalette.lightGray,
  },
  title: { flex: 1 },
  codes: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, paddingHorizontal: 12 },
}))
