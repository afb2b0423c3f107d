/*
 * Turns a web link into a target for the app, provided it is a text that names the current or the
 * former domain. Anything else gives an empty record, as does a path of an unknown kind without a
 * usable query.
 */
import { serverSettings } from '@/api/settings'
import type { DeepLinkTarget } from './deepLinkTarget'

const { webDomain, formerWebDomain } = serverSettings

/** The query of a link; a malformed one is ignored as a whole. */
function readQuery(query = ''): Record<string, string> {
  try {
    const pairs = query.split('&').map(pair => pair.split('=').map(decodeURI))
    // A piece without exactly one "=" drops the whole query: "a=1&b" gives nothing, like the empty
    // text of a link without a query.
    const isSound = pairs.every(pair => pair.length === 2 && !/["\\]/.test(pair.join('')))
    return isSound ? Object.fromEntries(pairs) : {}
  } catch {
    // decodeURI throws on a broken escape such as "%zz".
    return {}
  }
}

const afterLast = (text: string, mark: string) => {
  const start = text.lastIndexOf(mark)
  return start < 0 ? text : text.slice(start + mark.length)
}

function readPath(path: string): DeepLinkTarget {
  // afterLast returns its text whole when the mark is absent, so both domains can be tried in
  // turn. After the domain, "data/flights/ba117/12" gives "flights", "ba117" and "12".
  const [kind, name, id] = afterLast(afterLast(path, `${formerWebDomain}/`), `${webDomain}/`)
    .replace('data/', '')
    .split('/')
  const code = name?.toUpperCase()
  const flightId = Number.parseInt(id ?? '', 10)
  const fid = flightId ? { fid: flightId } : {}
  switch (kind) {
    case 'flight':
    case 'flights':
      return { flights: code, ...fid }
    case 'registration':
      return { registration: code, ...fid }
    case 'airport':
    case 'airports':
      return { airport: code }
    case 'airline':
    case 'aircraft':
    case 'stations':
      return { [kind]: code }
    case 'referrer':
      return { referrer: name }
    default:
      return {}
  }
}

/** Reads a link of the web site. Its query goes first, then what its path names. */
export function parseTovrenUrl(link: unknown): DeepLinkTarget {
  if (typeof link !== 'string') return {}
  if (!link.includes(webDomain) && !link.includes(formerWebDomain)) return {}
  const [path = '', query] = link.split('?')
  return { ...readQuery(query), ...readPath(path) }
}
