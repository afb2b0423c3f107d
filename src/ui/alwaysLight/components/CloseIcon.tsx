/*
 * Draws a cross from one bar, turned both ways about the centre.
 */
import Svg, { Rect } from 'react-native-svg'
import { fixedPalette } from '@/ui/alwaysLight/palette'

export const CloseIcon = ({ size = 16, color = fixedPalette.black }: { size?: number; color?: string }) => (
  <Svg width={size} height={size} viewBox="0 0 24 24">
    {[45, -45].map(angle => (
      <Rect
        key={angle}
        x={12 - LENGTH / 2}
        y={11.25}
        width={LENGTH}
        height={1.5}
        rx={0.2}
        fill={color}
        transform={`rotate(${angle} 12 12)`}
      />
    ))}
  </Svg>
)

/**
 * About 16.97, the diagonal of a square of 12, so the turned bars reach from about 6 to 18.
 */
const LENGTH = Math.hypot(12, 12)
