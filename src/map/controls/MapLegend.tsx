/** What the colours on the map mean. */
export function MapLegend() {
  return null
}
