type Row = object | null | undefined

/** The keys of the first record whose values differ in the second, then those that only the second has. */
export function findObjDiff(first: Row, second: Row): { diffKeys?: string[] } {
  if (!first || !second) return {}
  const before = first as Record<string, unknown>
  const after = second as Record<string, unknown>
  const changed = Object.keys(before).filter(key => !Object.hasOwn(after, key) || before[key] !== after[key])
  const added = Object.keys(after).filter(key => !Object.hasOwn(before, key))
  return { diffKeys: [...changed, ...added] }
}
