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

const kept = 5000

/** What was asked, oldest first; only the latest requests are kept. */
export class RequestLog {
  private entries: Logged[] = []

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
    if (this.entries.length >= kept) this.entries.splice(0, kept / 10)
    this.entries.push(entry)
    return entry
  }

  list(pattern?: string) {
    return pattern ? this.entries.filter(entry => fits(pattern, entry)) : this.entries
  }

  clear() {
    this.entries = []
  }
}

/** Longer ones would fill the memory. */
const longestBody = 100_000

function bodyOf({ found, bytes }: Exchange) {
  if (!bytes.length || bytes.length > longestBody) return undefined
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
