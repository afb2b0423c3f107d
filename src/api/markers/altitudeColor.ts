// Red at the ground, yellow, green, and blue from 50,000 feet on.
const stops = [
  [255, 0, 0],
  [255, 255, 0],
  [0, 255, 0],
  [0, 0, 255],
] as const
const TOP = 500 // hundreds of feet
const SEGMENTS = stops.length - 1
const WIDTH = TOP / SEGMENTS

/** The colour of an altitude in feet, "#rrggbb". A track point without an altitude ('') is black. */
export function getAltitudeColor(altitude: number | string | null | undefined): string {
  if (altitude === '') return '#000000'
  const level = (Math.trunc(Number(altitude)) || 0) / 100
  const index = Math.min(Math.trunc(Math.max(level, 0) / WIDTH), SEGMENTS - 1)
  const start = WIDTH * index
  const end = WIDTH * (index + 1)
  const within = Math.min(Math.max(level, start), end)
  const channels = stops[index]!.map((from, channel) => {
    const to = stops[index + 1]![channel]!
    const value = Math.round(((to - from) / (end - start)) * (within - start) + from)
    return value.toString(16).padStart(2, '0')
  })
  return `#${channels.join('')}`
}
