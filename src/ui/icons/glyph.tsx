import type { ComponentType } from 'react'
import Svg, { Path } from 'react-native-svg'
import { useUnistyles } from 'react-native-unistyles'
import { type ColorPath, colorToHexCode } from '@/ui/theme/colors'

interface IconProps {
  width?: number
  height?: number
  color?: ColorPath
}
export type IconComponent = ComponentType<IconProps>

/** A filled outline, or a line with round ends. */
export type Shape = string | { line: string; width?: number }

interface Drawing {
  shapes: Shape[]
  width: number
  height: number
}

const GRID = 256
const DEFAULT_HEIGHT = 24

/** Makes an icon of its shapes, which lie on a grid of the given size. */
export function glyph(shapes: Shape | Shape[], { width = GRID, height = GRID } = {}): IconComponent {
  const drawing = { shapes: [shapes].flat(), width, height }
  return props => <Glyph drawing={drawing} {...props} />
}

function Glyph({ drawing, width, height, color = 'text.strong' }: IconProps & { drawing: Drawing }) {
  const paint = colorToHexCode(useUnistyles().theme.colors, color)
  const ratio = drawing.width / drawing.height
  const shownHeight = height ?? (width ? width / ratio : DEFAULT_HEIGHT)
  return (
    <Svg
      width={width ?? shownHeight * ratio}
      height={shownHeight}
      viewBox={`0 0 ${drawing.width} ${drawing.height}`}
      // In a browser a drawing beside a long text would else give way.
      style={[{ flexShrink: 0 }]}
    >
      {drawing.shapes.map(shape =>
        typeof shape === 'string' ? (
          <Path key={shape} d={shape} fill={paint} />
        ) : (
          <Path
            key={shape.line}
            d={shape.line}
            fill="none"
            stroke={paint}
            strokeWidth={shape.width ?? 16}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        ),
      )}
    </Svg>
  )
}
