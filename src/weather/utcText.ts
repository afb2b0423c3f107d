/** "2024-05-01 14:05", in UTC. */
export function utcText(time: string | number) {
  const date = new Date(time)
  // toISOString throws on an invalid date, so that becomes an empty text.
  return Number.isNaN(date.getTime()) ? '' : date.toISOString().slice(0, 16).replace('T', ' ')
}
