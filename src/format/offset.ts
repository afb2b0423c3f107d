/**
 * Writes an offset in hours as text, taking sign and digits apart so that -0.5 keeps its minus.
 */
const twoDigits = (value: number) => String(value).padStart(2, '0')

/** "UTC+05:30" */
export function formattedOffset(hours: number): string {
  const size = Math.abs(hours)
  return `UTC${hours < 0 ? '-' : '+'}${twoDigits(Math.trunc(size))}:${twoDigits(Math.round((size % 1) * 60))}`
}
