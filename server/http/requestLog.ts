import { parseBody } from './body'
import type { Exchange } from './exchange'
import { roleLabel } from './hosts'
import type { Query } from './query'

export interface Logged {
  /** Machine time in ms. */
  at: number
  host: string
  method: string
  path: string
  query: Query
  headers: Record<string, string>
  /** JSON, text or the decoded message. */
  body?: unknown
  status: number
  ms: number
  /** The client left before the answer. */
  aborted: boolean
}

const mostEntries = 5000
/** Of what came over the line: read, it can take twenty times that size. */
const mostBytes = 4_000_000

/** What was asked, oldest first; only the latest requests are kept. */
export class RequestLog {
  private kept: { entry: Logged; size: number }[] = []
  private size = 0

  open(exchange: Exchange): Logged {
    const { message, response, role, method, path, query, receivedAt } = exchange
    const entry: Logged = {
      at: receivedAt,
      host: roleLabel(role),
      method,
      path,
      query: withoutSecrets(query),
      headers: withoutSecrets(message.headers as Record<string, string>),
      body: bodyOf(exchange),
      status: 0,
      ms: 0,
      aborted: false,
    }
    response.once('close', () => {
      entry.ms = Date.now() - receivedAt
      entry.aborted = !response.headersSent
      if (response.headersSent) entry.status = response.statusCode
    })
    this.keep(entry, sizeOf(exchange))
    return entry
  }

  list(pattern?: string) {
    const entries = this.kept.map(({ entry }) => entry)
    return pattern ? entries.filter(entry => fits(pattern, entry)) : entries
  }

  clear() {
    this.kept = []
    this.size = 0
  }

  private keep(entry: Logged, size: number) {
    this.kept.push({ entry, size })
    this.size += size
    while (this.size > mostBytes || this.kept.length > mostEntries) this.size -= this.kept.shift()!.size
  }
}

const sizeOf = ({ bytes, message }: Exchange) =>
  bytes.length + message.url!.length + message.rawHeaders.join('').length

function bodyOf({ found, bytes }: Exchange) {
  if (!bytes.length) return undefined
  const route = typeof found === 'object' ? found.route : undefined
  try {
    const body = parseBody(bytes, route?.bodyKind)
    return withoutSecrets(route?.bodyKind === 'bytes' ? route.body?.read(body, 'body') : body)
  } catch {
    return undefined
  }
}

const secrets = ['apple_token', 'authorization', 'password', 'password_confirmation', 'qz_token', 'token']

/** A copy that tells that a secret was sent, but not which; type names of decoded messages are left out, too. */
const withoutSecrets = <T>(value: T): T =>
  JSON.parse(
    JSON.stringify(value ?? null, (key, part) => {
      if (key === '$typeName') return undefined
      if (secrets.includes(key)) return part && '(hidden)'
      return secrets.includes(part?.k) ? { ...part, v: '(hidden)' } : part
    }),
  )

// A pattern such as "GET www /stations/*/info": "*" is any method, any host, or one or more path segments.
export function fits(pattern: string, { method, host, path }: Pick<Logged, 'method' | 'host' | 'path'>) {
  const [wantedMethod, wantedHost, wantedPath = '*'] = pattern.split(' ')
  const anyOf = (wanted: string | undefined, found: string) => wanted === '*' || wanted === found
  if (!anyOf(wantedMethod, method) || !anyOf(wantedHost, host)) return false
  const parts = wantedPath.split('*').map(part => part.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&'))
  return new RegExp(`^${parts.join('.+')}$`).test(path)
}
