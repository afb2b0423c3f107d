const size = 512
const mask = size - 1

/**
 * Heights of a cloud layer that repeats every 512 steps: several layers of smooth noise, each half as large
 * and half as strong as the one before.
 */
function makeHeights() {
  const heights = new Float32Array(size * size)
  let seed = 1
  const random = () => {
    seed = (Math.imul(seed, 1664525) + 1013904223) >>> 0
    return seed / 2 ** 32
  }
  for (let cells = 4, strength = 0.5; cells <= 256; cells *= 2, strength *= 0.52) {
    const corners = Float32Array.from({ length: cells * cells }, random)
    const step = cells / size
    for (let y = 0; y < size; y++) {
      const row = Math.floor(y * step)
      const v = smooth(y * step - row)
      const above = row * cells
      const below = ((row + 1) % cells) * cells
      for (let x = 0; x < size; x++) {
        const column = Math.floor(x * step)
        const next = (column + 1) % cells
        const u = smooth(x * step - column)
        const top = corners[above + column]! * (1 - u) + corners[above + next]! * u
        const bottom = corners[below + column]! * (1 - u) + corners[below + next]! * u
        heights[y * size + x]! += strength * (top * (1 - v) + bottom * v)
      }
    }
  }
  return heights
}

const smooth = (t: number) => t * t * t * (t * (t * 6 - 15) + 10)

let heights: Float32Array | undefined

/** Height of the cloud layer at a place, about 0.2 to 0.85. */
export function cloudHeight(x: number, y: number) {
  heights ??= makeHeights()
  const column = Math.floor(x)
  const row = Math.floor(y)
  const u = x - column
  const v = y - row
  const above = (row & mask) * size
  const below = ((row + 1) & mask) * size
  const left = column & mask
  const right = (column + 1) & mask
  return (
    (heights[above + left]! * (1 - u) + heights[above + right]! * u) * (1 - v) +
    (heights[below + left]! * (1 - u) + heights[below + right]! * u) * v
  )
}
