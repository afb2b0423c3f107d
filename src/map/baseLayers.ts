/*
 * Pairs each map layer on offer with its picture and the key of its label.
 */
import type { ImageSourcePropType } from 'react-native'
import type { TextKey } from '@/i18n/i18n'
import type { MapLayerName } from './mapOptionsSlice'

interface BaseLayer {
  name: MapLayerName
  /**
   * Picture and label need not match the name: 'standard' goes with terrain.jpg and the label
   * 'classic', while 'terrain' has real_terrain.jpg.
   */
  image: ImageSourcePropType
  label: TextKey
}

/** The looks of the map that users choose from. */
export const mapLayers: BaseLayer[] = [
  { name: 'auto', image: require('@/assets/map-styles/auto.jpg'), label: 'auto' },
  { name: 'standard', image: require('@/assets/map-styles/terrain.jpg'), label: 'classic' },
  { name: 'terrain', image: require('@/assets/map-styles/real_terrain.jpg'), label: 'terrain' },
  { name: 'dark', image: require('@/assets/map-styles/dark.jpg'), label: 'dark' },
  { name: 'hybrid', image: require('@/assets/map-styles/hybrid.jpg'), label: 'hybrid' },
  { name: 'satellite', image: require('@/assets/map-styles/satellite.jpg'), label: 'satellite' },
]
