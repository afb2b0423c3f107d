import type { IncomingMessage, ServerResponse } from 'node:http'
import { readBody } from './body'
import { hostName } from './hosts'
import { parseQuery, type Query } from './query'
import type { HostRole } from './route'
import type { Match } from './router'

/** One request on its way through the server. */
export interface Exchange {
  message: IncomingMessage
  response: ServerResponse
  role: HostRole
  /** First label of the host name. */
  hostLabel: string
  method: string
  path: string
  query: Query
  bytes: Buffer
  /** Machine time in ms. */
  receivedAt: number
  found: Match | 'wrongMethod' | undefined
}

type Find = (role: HostRole, method: string, path: string) => Exchange['found']

export async function openExchange(message: IncomingMessage, response: ServerResponse, find: Find) {
  const receivedAt = Date.now()
  const { label, role } = hostName(message.headers.host)
  const [path = '/', search = ''] = message.url!.split(/\?(.*)/s)
  const method = message.method!
  const exchange: Exchange = {
    message,
    response,
    role,
    hostLabel: label,
    method,
    path,
    receivedAt,
    query: parseQuery(search),
    found: find(role, method, path),
    bytes: await readBody(message),
  }
  return exchange
}
