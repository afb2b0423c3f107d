/** Keeps the results of the last calls by name; calls at the same time share one. */
export function remember<T>(limit: number) {
  const known = new Map<string, Promise<T>>()
  return (name: string, make: () => Promise<T>): Promise<T> => {
    const result = known.get(name) ?? make()
    // Put last, so that the first one is always the one unused for longest.
    known.delete(name)
    known.set(name, result)
    result.catch(() => known.delete(name))
    if (known.size > limit) known.delete(known.keys().next().value!)
    return result
  }
}
