/*
 * Patterns and request paths are cut at their slashes and compared segment by segment. The
 * patterns are split once, when the router is made, and the function it returns walks that table
 * for each request, so the order of the routes counts where two of them fit.
 */
import type { HostRole, Method, Route } from './route'

export interface Match {
  route: Route
  path: Record<string, string>
}

const split = (path: string) => path.replace(/^\/|\/$/g, '').split('/')

/** Finds the first route that fits; `wrongMethod` = the path exists, but not for this method. */
export function makeRouter(routes: Route[]) {
  const table = routes.map(route => ({
    route,
    parts: split(route.path),
    methods: [route.method].flat(),
  }))
  return (host: HostRole, method: string, path: string): Match | 'wrongMethod' | undefined => {
    // Decoding comes after splitting, so a slash sent as `%2F` stays inside its segment.
    const segments = split(path).map(decodeURIComponent)
    let wrongMethod = false
    for (const { route, parts, methods } of table) {
      if (route.host !== host && route.host !== 'any') continue
      const named = match(parts, segments)
      if (!named) continue
      if (methods.includes((method === 'HEAD' ? 'GET' : method) as Method)) return { route, path: named }
      // The search goes on, as a later route may have the same path with the wanted method.
      wrongMethod = true
    }
    return wrongMethod ? 'wrongMethod' : undefined
  }
}

function match(parts: string[], segments: string[]): Record<string, string> | undefined {
  const named: Record<string, string> = {}
  for (const [index, part] of parts.entries()) {
    if (part === '*') return { ...named, rest: segments.slice(index).join('/') }
    const segment = segments[index]
    if (segment === undefined) return undefined
    // An empty segment fills no name; it falls to the comparison below, which refuses it.
    if (part.startsWith(':') && segment) named[part.slice(1)] = segment
    else if (part !== segment) return undefined
  }
  return segments.length === parts.length ? named : undefined
}
