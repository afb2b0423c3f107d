/*
 * Gathers what the server needs to know about one request before it is answered. `openExchange`
 * works out host role, path and route from the address and then waits for the whole body, so a
 * finished exchange needs no more reading.
 */
import type { IncomingMessage, ServerResponse } from 'node:http'
import { readBody } from './body'
import { targetOf } from './hosts'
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
  /** Path and query. */
  address: string
  method: string
  path: string
  query: Query
  bytes: Buffer
  /** Machine time in ms. */
  receivedAt: number
  /**
   * The route with its path values, a path that exists for other methods only, or nothing.
   */
  found: Match | 'wrongMethod' | undefined
}

type Find = (role: HostRole, method: string, path: string) => Exchange['found']

export async function openExchange(message: IncomingMessage, response: ServerResponse, find: Find) {
  // Taken before the body is read, so a slow upload does not shift it.
  const receivedAt = Date.now()
  const { address, label, role } = targetOf(message)
  // Cuts at the first question mark only: "/a?b=1?c" gives "/a" and "b=1?c".
  const [path = '/', search = ''] = address.split(/\?(.*)/s)
  const method = message.method!
  const exchange: Exchange = {
    message,
    response,
    role,
    hostLabel: label,
    address,
    method,
    path,
    receivedAt,
    query: parseQuery(search),
    found: find(role, method, path),
    bytes: await readBody(message),
  }
  return exchange
}
