const mix = (value: number) => {
  const a = Math.imul(value ^ (value >>> 16), 0x7feb352d)
  const b = Math.imul(a ^ (a >>> 15), 0x846ca68b)
  return (b ^ (b >>> 16)) >>> 0
}

/** Number 0 to 1 that belongs to these whole numbers. */
export const chance = (a: number, b = 0, c = 0, d = 0) =>
  mix(mix(mix(mix(a | 0) + (b | 0)) + (c | 0)) + (d | 0)) / 2 ** 32

const smooth = (t: number) => t * t * (3 - 2 * t)
const blend = (a: number, b: number, t: number) => a + (b - a) * t

/** Smooth field between 0 and 1 that repeats after `period` steps of `x`. */
export function noise(seed: number, x: number, y: number, z: number, period: number) {
  const column = Math.floor(x)
  const row = Math.floor(y)
  const slice = Math.floor(z)
  const u = smooth(x - column)
  const v = smooth(y - row)
  const left = ((column % period) + period) % period
  const right = (left + 1) % period
  const layer = (at: number) =>
    blend(
      blend(chance(seed, left, row, at), chance(seed, right, row, at), u),
      blend(chance(seed, left, row + 1, at), chance(seed, right, row + 1, at), u),
      v,
    )
  return blend(layer(slice), layer(slice + 1), smooth(z - slice))
}

/** Index of a choice; `roll` 0 to 1 falls on each as often as its weight says. */
export function chooseByWeight(weights: number[], roll: number) {
  let left = roll * weights.reduce((sum, weight) => sum + weight, 0)
  for (const [index, weight] of weights.entries()) {
    left -= weight
    if (left < 0) return index
  }
  return weights.length - 1
}
