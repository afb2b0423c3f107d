/** The text of a weather report that was pressed on the map. */
export function WeatherModal() {
  return null
}
