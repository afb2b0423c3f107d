import { StyleSheet, type TextStyle } from 'react-native'
import { Text } from '../../text'
import type { MapViewProps } from '../types'

/** Names the makers of the map's data, as their licences ask. */
export function Attribution({ mapType }: Pick<MapViewProps, 'mapType'>) {
  if (mapType === 'none') return null
  const isImagery = mapType === 'satellite' || mapType === 'hybrid'
  return (
    <Text style={[styles.text, isImagery && styles.onImagery]}>
      Natural Earth · GSHHG · GeoNames{isImagery && ' · NASA'}
    </Text>
  )
}

const styles = StyleSheet.create({
  text: {
    position: 'absolute',
    right: 6,
    bottom: 3,
    fontSize: 8,
    color: '#5a626c',
    opacity: 0.8,
    pointerEvents: 'none',
  },
  onImagery: { color: '#ffffff', textShadow: '0 0 2px #000000' } as TextStyle,
})
