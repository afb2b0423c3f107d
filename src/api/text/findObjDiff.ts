/** The keys of the first record whose values differ in the second, then those that only the second has. */
export function findObjDiff(first: object, second: object): { diffKeys: string[] } {
  const before = first as Record<string, unknown>
  const after = second as Record<string, unknown>
  const changed = Object.keys(before).filter(key => !Object.hasOwn(after, key) || before[key] !== after[key])
  const added = Object.keys(after).filter(key => !Object.hasOwn(before, key))
  return { diffKeys: [...changed, ...added] }
}
