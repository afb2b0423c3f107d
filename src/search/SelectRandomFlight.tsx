/** Looks for a random live flight to show. */
export function SelectRandomFlight() {
  return null
}
