export type Query = Record<string, string | string[]>

/** A "+" is a plus sign here, which `URLSearchParams` would read as a blank; `key[]=a&key[]=b` is a list. */
export function parseQuery(search: string): Query {
  const query: Query = Object.create(null)
  for (const pair of search.replace(/^\?/, '').split('&')) {
    if (!pair) continue
    const end = pair.includes('=') ? pair.indexOf('=') : pair.length
    const name = decodeURIComponent(pair.slice(0, end))
    const value = decodeURIComponent(pair.slice(end + 1))
    if (name.endsWith('[]')) {
      const key = name.slice(0, -2)
      query[key] = [query[key] ?? [], value].flat()
    } else query[name] = value
  }
  return query
}
