/*
 * Draws the graph once the size of its place is known. The first drawing leaves the place empty;
 * its layout event stores the size, and the next drawing passes width and height on to the graph.
 * Later layout changes take the same way, so the graph follows its place.
 */
import { useState } from 'react'
import { View } from 'react-native'
import type { RouteSegment } from '@/api/markers/types'
import type { Units } from '@/format/unitChoice'
import { t } from '@/i18n/i18n'
import type { Size } from '@/platform/capabilities'
import { Dot } from '@/ui/badges/Dot'
import { Flex } from '@/ui/layout/Flex'
import { B3 } from '@/ui/text/Type'
import { AltitudeSpeedGraph } from './graph/AltitudeSpeedGraph'

interface AltitudeAndSpeedGraphProps {
  route: RouteSegment[]
  /** The route of a flight in the air, whose times are in seconds. */
  live?: boolean
  /**
   * Takes only the two units that the graph needs, so callers need not hand over all of them.
   */
  units: Pick<Units, 'altitude' | 'speed'>
  hideLegend?: boolean
}

/** The graph as wide as its place, with what its curves stand for. */
export function AltitudeAndSpeedGraph({
  route,
  live = false,
  units,
  hideLegend = false,
}: AltitudeAndSpeedGraphProps) {
  // Undefined until the first layout. The aspect ratio sets the height from the width, 360 giving
  // 120, so the place has a size before there is a graph in it.
  const [size, setSize] = useState<Size>()
  return (
    <Flex p="$2" gap="$4">
      {!hideLegend && (
        <Flex row center gap="$4">
          <Flex row align="center" gap="$1">
            <Dot color="primary" />
            <B3 transform="capitalize">{t('speed')}</B3>
          </Flex>
          <Flex row align="center" gap="$1">
            <Dot color="gray" />
            <B3 transform="capitalize">{t('altitude')}</B3>
          </Flex>
        </Flex>
      )}
      <View style={{ aspectRatio: 3 }} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
        {size && (
          <AltitudeSpeedGraph
            width={size.width}
            height={size.height}
            route={route}
            live={live}
            units={units}
          />
        )}
      </View>
    </Flex>
  )
}
