/*
 * Draws the rectangles of the label placement as coloured boxes, read from a shared map that is
 * changed outside React. Since such changes cause no render, a timer asks for one every second.
 */
import { useEffect, useReducer } from 'react'
import { View } from 'react-native'
import { overlapRectangles, type Rectangle } from './labelPlacement'

const Area = ({ area: { x, y, width, height }, color }: { area: Rectangle; color: string }) => (
  <View style={{ position: 'absolute', left: x, top: y, width, height, backgroundColor: color }} />
)

/** For development: mounted over the map, it shows the room that each label and aircraft takes. */
export function LabelOverlapAreas() {
  const [, readAgain] = useReducer((count: number) => count + 1, 0)
  useEffect(() => {
    const timer = setInterval(readAgain, 1000)
    return () => clearInterval(timer)
  }, [])
  // An aircraft is blue when it has a label and red when it has none; its placements are green.
  return [...overlapRectangles].flatMap(([id, { aircraft, label, placements }]) => [
    <Area key={id} area={aircraft} color={label ? '#0000ff33' : '#ff000033'} />,
    label && <Area key={`${id}-label`} area={label} color="#0000ff33" />,
    ...placements.map(area => <Area key={`${id}-${area.x}-${area.y}`} area={area} color="#00ff0033" />),
  ])
}
