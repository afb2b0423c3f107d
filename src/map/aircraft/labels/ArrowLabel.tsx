import Svg, { Path } from 'react-native-svg'
import { unclipped } from './unclipped'

interface ArrowLabelProps {
  width?: number
  height?: number
  rotation?: number // degrees
  color?: string
}

/** The small tip of a label that points at its aircraft. */
export const ArrowLabel = ({
  width = 16,
  height = 16,
  rotation = 0,
  color = 'rgba(0, 0, 0, .5)',
}: ArrowLabelProps) => (
  <Svg width={width} height={height} viewBox="0 0 20 20" style={[unclipped]}>
    <Path d="M13.75 6L10 16.25V10H3.75l10-4z" fill={color} transform={`rotate(${rotation} 10 10)`} />
  </Svg>
)
