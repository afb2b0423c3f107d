/** Runways, their marks and extension lines. */
export function Runways() {
  return null
}
