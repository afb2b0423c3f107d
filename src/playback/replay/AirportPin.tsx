/*
 * Puts two markers on one coordinate, the pin below and the name above it in `zIndex`. The name's
 * anchor counts in heights of its view: at 30 points high, a `y` of 2 sets the coordinate 60
 * points below its top, which leaves 30 points for the pin. Changing the height of `place`
 * therefore moves the name. Neither marker is redrawn for later changes of its content.
 */
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { airportName } from '@/format/airport'
import type { LatLng } from '@/platform/capabilities'
import { Marker } from '@/platform/map/MapView'
import { airportIcons } from '@/ui/pictures/airportIcons'
import { B4 } from '@/ui/text/Type'

/** An end of the flight: a pin with the airport's name above it. */
export const AirportPin = ({ name, coordinate }: { name: string; coordinate: LatLng }) => (
  <>
    <Marker
      coordinate={coordinate}
      image={airportIcons[0]![1]}
      anchor={{ x: 0.5, y: 0.9 }} // the tip of the pin
      centerOffset={{ x: 0, y: -15 }}
      tracksViewChanges={false}
      zIndex={0}
    />
    <Marker
      coordinate={coordinate}
      anchor={{ x: 0.5, y: 2 }}
      centerOffset={{ x: 0, y: -40 }}
      tracksViewChanges={false}
      zIndex={1}
    >
      <View style={styles.place}>
        <View style={styles.label}>
          <B4 adjustsFontSizeToFit color="#000000" numberOfLines={1}>
            {airportName(name)}
          </B4>
        </View>
      </View>
    </Marker>
  </>
)

const styles = StyleSheet.create({
  place: { height: 30, alignItems: 'center' },
  label: {
    maxHeight: 18,
    maxWidth: 110,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderColor: 'black',
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
})
