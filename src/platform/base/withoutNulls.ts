const isRow = (value: unknown) => typeof value === 'object' && !Array.isArray(value)

/**
 * Null in an answer means missing: such a field leaves its record, such a row its list of records. Any other list
 * keeps its places, since they may have a meaning: `[latitude, null]`, or the row of an airport without its city.
 * Records are changed in place: some lists are long.
 */
export function withoutNulls(value: any): any {
  if (typeof value !== 'object' || value === null) return value
  if (Array.isArray(value)) {
    const list = value.map(withoutNulls)
    return list.includes(null) && list.every(isRow) ? list.filter(row => row !== null) : list
  }
  let isComplete = true
  for (const key in value) {
    if (value[key] === null) isComplete = false
    else value[key] = withoutNulls(value[key])
  }
  return isComplete ? value : Object.fromEntries(Object.entries(value).filter(([, field]) => field !== null))
}
