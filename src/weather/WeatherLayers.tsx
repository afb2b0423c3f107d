/** Weather tiles and reports on the map. */
export function WeatherLayers() {
  return null
}
