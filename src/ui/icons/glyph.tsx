import type { ComponentType } from 'react'
import Svg, { Path } from 'react-native-svg'

export interface IconProps {
  width?: number
  height?: number
  color?: string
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

function Glyph({ drawing, width, height, color = 'black' }: IconProps & { drawing: Drawing }) {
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
          <Path key={shape} d={shape} fill={color} />
        ) : (
          <Path
            key={shape.line}
            d={shape.line}
            fill="none"
            stroke={color}
            strokeWidth={shape.width ?? 16}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        ),
      )}
    </Svg>
  )
}
