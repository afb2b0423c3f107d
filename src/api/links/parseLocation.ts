/** Reads "latitude,longitude" of a link; nothing unless both are numbers on the map. */
export function parseLocation(text: unknown): [latitude: number, longitude: number] | undefined {
  const parts = String(text).split(',')
  const [latitude = Number.NaN, longitude = Number.NaN] = parts.map(part =>
    part.trim() ? Number(part) : Number.NaN,
  )
  const isOnMap = parts.length === 2 && Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180
  return isOnMap ? [latitude, longitude] : undefined
}
