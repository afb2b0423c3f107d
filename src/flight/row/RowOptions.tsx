/*
 * Turns a map of handlers into a list of lines to tap, followed by a follow or unfollow line where
 * there is such a control, and by sharing. The key of a handler serves as the text key of its
 * label, as the list key and as the name reported to addToHistory.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import type { FlightRow } from '@/contract/flightRow'
import { rowTexts } from '@/flight/rowTexts'
import { type TextKey, t } from '@/i18n/i18n'
import { toFirstUpperCase } from '@/i18n/inCapitals'
import { Text } from '@/platform/text'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { ChevronRight } from '@/ui/icons/icons'

/**
 * Handlers receive these five fields and not the whole row.
 */
type NamedFlight = Pick<FlightRow, 'fnia' | 'cs' | 'fnic' | 'acr' | 'fid'>

/** What a list offers for its flights, by the keys of the labels. */
export type RowOptionHandlers = Partial<Record<TextKey, (flight: NamedFlight) => void>>

interface RowOptionsProps {
  flight: FlightRow
  handlers: RowOptionHandlers
  /**
   * Gets the chosen key before its handler runs. The follow and share lines do not report here.
   */
  addToHistory?(key: string): void
  following?: { isBeingFollowed: boolean; toggle(): void }
  share(): void
}

/** What can be done with a flight, in place of the report of its row. */
export function RowOptions({ flight, handlers, addToHistory, following, share }: RowOptionsProps) {
  const { fnia, cs, fnic, acr, fid } = flight
  // The lines keep the order in which the handlers were written. Locating on the map is left out
  // unless the flight is live. The assertion is needed because Object.keys returns plain strings.
  const keys = (Object.keys(handlers) as TextKey[]).filter(key => key !== 'locateOnMap' || flight.live)

  function choose(key: TextKey) {
    addToHistory?.(key)
    // The map is partial, so a key may hold undefined; the optional call then does nothing.
    handlers[key]?.({ fnia, cs, fnic, acr, fid })
  }

  return (
    <View>
      {keys.map(key => (
        <Option key={key} label={t(key)} onPress={() => choose(key)} />
      ))}
      {following && (
        <Option label={t(following.isBeingFollowed ? 'unfollow' : 'follow')} onPress={following.toggle} />
      )}
      <Option label={t('share')} onPress={share} />
    </View>
  )
}

const Option = ({ label, onPress }: { label: string; onPress(): void }) => (
  <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.option}>
    <Text style={rowTexts.plain}>{toFirstUpperCase(label)}</Text>
    <ChevronRight width={16} height={16} color={fixedPalette.white} />
  </TouchableOpacity>
)

const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 40,
    paddingHorizontal: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: fixedPalette.darkGray,
  },
})
