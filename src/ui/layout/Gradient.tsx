import Svg, { LinearGradient, Rect, Stop } from 'react-native-svg'

/** A dark band that fades out downwards, so that light things over the map stay legible. */
export const Gradient = ({ height, padding = 0 }: { height: number; padding?: number }) => (
  <Svg width="100%" height={height + padding}>
    <LinearGradient id="fade" x1="0" y1="0" x2="0" y2="1">
      <Stop offset={0} stopColor="black" stopOpacity={0.65} />
      <Stop offset={padding / (height + padding)} stopColor="black" stopOpacity={0.65} />
      <Stop offset={1} stopColor="black" stopOpacity={0} />
    </LinearGradient>
    <Rect width="100%" height="100%" fill="url(#fade)" />
  </Svg>
)
