/** Whether two sets of properties hold the same values, the one named in `except` aside. */
export function sameProps(before: object, after: object, except?: string) {
  const [old, now] = [new Map(Object.entries(before)), new Map(Object.entries(after))]
  const names = [...new Set([...old.keys(), ...now.keys()])]
  return names.every(name => name === except || old.get(name) === now.get(name))
}
