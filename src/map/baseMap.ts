import type { MapViewProps } from '@/platform/map/types'
import { mapStyles } from './grounds/mapStyles'

type BaseMap = Required<Pick<MapViewProps, 'mapType' | 'customMapStyle' | 'userInterfaceStyle'>>

const mapTypes = ['standard', 'terrain', 'hybrid', 'satellite'] as const

/** How the map view shows the chosen layer; "auto" follows the app's light or dark look. */
export function baseMap(layer: string, brightness: number, colorScheme: 'light' | 'dark'): BaseMap {
  const chosen = layer === 'auto' ? (colorScheme === 'light' ? 'standard' : 'dark') : layer
  if (chosen === 'dark')
    return { mapType: 'standard', customMapStyle: mapStyles.dark, userInterfaceStyle: 'dark' }
  return {
    mapType: mapTypes.find(type => type === chosen) ?? 'standard',
    customMapStyle: brightness > 0.5 ? mapStyles.defaultLowBright : mapStyles.default,
    userInterfaceStyle: 'light',
  }
}
