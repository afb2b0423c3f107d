// Fitted to the map's own measure, for each width of a round map.
const curves = {
  110: [123.617, 111.052, 0.0126307],
  200: [92.0268, 77.8221, 0.0197671],
  300: [92.0268, 77.8221, 0.0180671],
} as const

/** The zoom at which a circle of so many kilometres about the middle fills a round map. */
export function calcZoomFromKm(kilometres: number, width: keyof typeof curves) {
  const [base, factor, power] = curves[width]
  return base - factor * kilometres ** power
}
