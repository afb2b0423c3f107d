import { StyleSheet, type TextStyle } from 'react-native'
import { choosePalette } from '@/platform/map/ground/palettes'
import type { MapViewProps } from '@/platform/map/types'
import { Text } from '@/platform/text'

/** Names the makers of the map's data, as their licences ask, in the colours of the map's own names. */
export function Attribution(look: Pick<MapViewProps, 'mapType' | 'customMapStyle'>) {
  const { shows, picture, town, halo } = choosePalette(look)
  if (!shows.ground) return null
  const edge = `0 0 1px ${halo}`
  const colors = { color: town, textShadow: [edge, edge, edge].join() } as TextStyle
  return (
    <Text style={[styles.text, colors]}>
      Natural Earth · GSHHG · GeoNames{picture?.kind === 'satellite' && ' · NASA'}
    </Text>
  )
}

const styles = StyleSheet.create({
  text: {
    position: 'absolute',
    right: 6,
    bottom: 3,
    fontFamily: 'FiraSans-Regular, system-ui, sans-serif',
    fontSize: 9,
    opacity: 0.8,
    pointerEvents: 'none',
  },
})
