import { View } from 'react-native'
import { Marker } from '@/platform/map/MapView'
import { barPlace, type RunwayBarProps, runwayColor } from './runwayLook'

/** A bar across a runway's line. */
export const RunwayBar = ({ coordinate, rotation, length, thickness }: RunwayBarProps) => (
  <Marker {...barPlace} coordinate={coordinate} rotation={rotation}>
    <View style={{ width: length, height: thickness, borderRadius: 1, backgroundColor: runwayColor }} />
  </Marker>
)
