import { mapDefaults } from '@/api/constants/mapFilter'
import { Polygon } from '@/platform/map/MapView'

/**
 * Darkens the base map by `brightness` (0 to 1). It covers the whole world at every brightness, for its press
 * is the tap on an empty spot of the map.
 */
export const OpacityLayer = ({ brightness, onPress }: { brightness: number; onPress?(): void }) => (
  <Polygon
    identifier="dimmer"
    coordinates={mapDefaults.WORLD_WIDTH}
    fillColor={`rgba(0, 0, 0, ${brightness})`}
    strokeColor="#00000000"
    strokeWidth={0}
    zIndex={2}
    onPress={onPress}
  />
)
