const SIDE = 16 // pixels, two for a point
const RADIUS = 4

/** The dot of a city, as distances from its edge: the map gives it its colours. */
export function dotImage() {
  const data = new Uint8ClampedArray(SIDE * SIDE * 4)
  for (let y = 0; y < SIDE; y++)
    for (let x = 0; x < SIDE; x++) {
      const distance = Math.hypot(x - SIDE / 2 + 0.5, y - SIDE / 2 + 0.5) - RADIUS
      data[(y * SIDE + x) * 4 + 3] = 192 - distance * 32
    }
  return { width: SIDE, height: SIDE, data }
}
