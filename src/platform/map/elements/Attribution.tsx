import { StyleSheet } from 'react-native'
import { choosePalette } from '@/platform/map/ground/palettes'
import type { MapViewProps } from '@/platform/map/types'
import { Text } from '@/platform/text'

/** Names the makers of the map's data, as their licences ask, in the colours of the map's own names. */
export function Attribution({
  bottom = 0,
  ...look
}: Pick<MapViewProps, 'mapType' | 'customMapStyle'> & { bottom?: number }) {
  const { shows, picture, cover, town, land } = choosePalette(look)
  if (!shows.ground) return null
  return (
    <Text style={[styles.text, { bottom, color: town, backgroundColor: land }]}>
      Natural Earth · GSHHG · GeoNames{(cover || picture?.kind === 'satellite') && ' · NASA'}
    </Text>
  )
}

const styles = StyleSheet.create({
  text: {
    position: 'absolute',
    right: 0,
    paddingVertical: 1,
    paddingHorizontal: 5,
    borderTopLeftRadius: 5,
    fontFamily: 'FiraSans-Regular, system-ui, sans-serif',
    fontSize: 9,
    opacity: 0.8,
    pointerEvents: 'none',
  },
})
