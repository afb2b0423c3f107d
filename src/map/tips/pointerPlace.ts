export type TipPosition = 'left' | 'right' | 'top' | 'bottom'
export type TipAlign = 'start' | 'end'

export const POINTER = 16

const opposite = { left: 'right', right: 'left', top: 'bottom', bottom: 'top' } as const

/** Where the pointer of a bubble stands that is placed beside what it explains. */
export function pointerPlace(position: TipPosition, align: TipAlign) {
  const edge = opposite[position] // of the bubble, towards the control
  const isBeside = edge === 'left' || edge === 'right'
  const [start, end] = isBeside ? (['top', 'bottom'] as const) : (['left', 'right'] as const)
  const corner = align === 'end' ? end : start
  // The triangle's right angle touches the bubble's corner.
  const x = edge === 'right' || corner === 'left' ? 0 : POINTER
  const y = edge === 'bottom' || corner === 'top' ? 0 : POINTER
  const [vertical, horizontal] = isBeside ? [corner, edge] : [edge, corner]
  return {
    pointer: { [edge]: -POINTER, [corner]: 0 },
    outline: `M${x} ${y}H${POINTER - x}L${x} ${POINTER - y}Z`,
    bubble: {
      [`margin${capital(edge)}`]: POINTER,
      [`border${capital(vertical)}${capital(horizontal)}Radius`]: 0,
    },
  }
}

const capital = (word: string) => word[0]!.toUpperCase() + word.slice(1)
