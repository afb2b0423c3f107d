import type { IncomingHttpHeaders } from 'node:http'
import type { Account } from '../accounts/accounts'
import type { Services } from '../services'
import type { ServerSettings } from '../settings'
import type { Language } from '../texts/language'
import type { Read, Reader, Readers } from './input'
import type { Reply } from './reply'

export type Method = 'GET' | 'POST' | 'DELETE'

/** What a host name stands for; `any` answers on every name. */
export type HostRole = 'site' | 'data' | 'live' | 'content' | 'radio' | 'tiles' | 'social' | 'links' | 'any'

/** The named parts of a path: `/stations/:sn/info` has `sn`; `*` at the end takes the rest as `rest`. */
type PartName<P extends string> = P extends `:${infer Name}` ? Name : P extends '*' ? 'rest' : never
type PathParts<P extends string> = P extends `${infer First}/${infer Others}`
  ? PartName<First> | PathParts<Others>
  : PartName<P>

export interface Request<Parts extends string = string, Q = object, B = unknown> extends Services {
  /** Time of the world in ms, the same for the whole answer. */
  now: number
  /** In which texts are answered. */
  language: Language
  /** Addresses that work from where the request came. */
  settings: ServerSettings
  path: Record<Parts, string>
  query: Q
  body: B
  headers: IncomingHttpHeaders
  /** First label of the host name in lower case: `www`, `de`, `tiles3`. */
  hostLabel: string
  /** Path and query as they came. */
  address: string
  /** Time of the machine in ms. */
  receivedAt: number
  /** Text behind `Authorization: Bearer`. */
  bearer?: string
  /** Whether this machine asks, not another of the network. */
  isLocal: boolean
}

interface SignedInRequest<Parts extends string, Q, B> extends Request<Parts, Q, B> {
  account: Account
}

interface Declaration<P extends string, Q extends Readers, B> {
  method: Method | Method[]
  host: HostRole
  path: P
  /** Parameters that the handler reads; one that does not fit is answered 400. Others are ignored. */
  query?: Q
  /** Reads the body: parsed JSON, or with `bodyKind` the text or the bytes as they came. */
  body?: Reader<B>
  bodyKind?: 'json' | 'text' | 'bytes'
  /** A POST brings its parameters as `{"params": {...}}` in the body in place of the address. */
  paramsInBody?: true
}

/**
 * Declares one endpoint. The handler returns a value that is sent as JSON (`undefined` as `{}`), or a `Reply`.
 *
 *     export const stationRoutes = [
 *       route({
 *         method: 'GET',
 *         host: 'site',
 *         path: '/stations/:sn/info',
 *         answer: ({ world, path }) => stationInfo(world.receiver(path.sn)) ?? notFound(),
 *       }),
 *     ]
 */
export function route<const P extends string, Q extends Readers = Record<never, never>, B = undefined>(
  declaration: Declaration<P, Q, B> & { answer: (request: Request<PathParts<P>, Read<Q>, B>) => unknown },
): Route {
  return declaration as unknown as Route
}

/** As `route`, for signed-in users only: without a known `token` in the query the answer is 401. */
export function accountRoute<const P extends string, Q extends Readers = Record<never, never>, B = undefined>(
  declaration: Declaration<P, Q, B> & {
    answer: (request: SignedInRequest<PathParts<P>, Read<Q>, B>) => unknown
  },
): Route {
  return { ...declaration, needsAccount: true } as unknown as Route
}

export interface Route extends Declaration<string, Readers, unknown> {
  needsAccount?: true
  /** Turns an answer that a test has written as JSON into this endpoint's own format. */
  encode?: (answer: unknown) => Reply
  answer: (request: SignedInRequest<string, Record<string, unknown>, unknown>) => unknown
}
