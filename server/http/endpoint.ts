/*
 * Takes an opened exchange through its route to a reply. Body and query are read first, then owner
 * token and account are checked, and only then does the handler run. Whatever is thrown on the way
 * ends in `refusal`, so callers get a `Reply` for bad input as well as for a failing handler.
 */
import type { Services } from '../services'
import { settingsFor } from '../settings'
import { languageOf } from '../texts/language'
import { parseBody } from './body'
import type { Exchange } from './exchange'
import { BadInput, record } from './input'
import type { Query } from './query'
import { json, notFound, plainText, Reply } from './reply'

/** Reads what the route declares, asks its handler and turns whatever comes of it into a reply. */
export async function answerExchange(exchange: Exchange, services: Services): Promise<Reply> {
  const { found, message } = exchange
  if (!found) return notFound()
  if (found === 'wrongMethod') return plainText('Method not allowed', 405)
  const { route, path } = found
  try {
    const body = parseBody(exchange.bytes, route.bodyKind)
    // Such routes carry their query under "params" in the body when they are posted; the checks
    // below then see that one instead of the address's.
    const query = route.paramsInBody && exchange.method === 'POST' ? paramsOf(body) : exchange.query
    if (typeof query.qz_token === 'string' && !services.accounts.isOwnerToken(query.qz_token))
      return plainText('Unknown station owner.', 401)
    const account = services.accounts.byToken(String(query.token ?? ''))
    if (route.needsAccount && !account) return json({ status: 'error', message: 'Not signed in.' }, 401)
    // Declared query and body are read while this object is built, so bad input throws before the
    // handler starts. `account` can be missing in spite of its type where the route does not set
    // `needsAccount`.
    const answer = await route.answer({
      ...services,
      settings: settingsFor(message.headers.host),
      now: services.world.clock.now(),
      language: languageOf(wantedLocale(query, body) ?? message.headers['accept-language']?.slice(0, 2)),
      path,
      query: record(route.query ?? {}).read(query, 'query'),
      body: route.body?.read(body, 'body'),
      account: account!,
      headers: message.headers,
      hostLabel: exchange.hostLabel,
      address: exchange.address,
      receivedAt: exchange.receivedAt,
      bearer: /^Bearer (.+)$/i.exec(message.headers.authorization ?? '')?.[1],
      isLocal: /^(::1$|(::ffff:)?127\.)/.test(message.socket.remoteAddress ?? ''),
    })
    // Handlers may return a ready `Reply` or plain data; nothing at all becomes an empty JSON
    // object.
    return answer instanceof Reply ? answer : json(answer ?? {})
  } catch (problem) {
    return refusal(problem)
  }
}

/**
 * The query goes before the body, and `accept-language` counts only if neither has a locale.
 */
const wantedLocale = (query: Query, body: unknown) =>
  query.locale ?? (body as { locale?: unknown } | null)?.locale

function paramsOf(body: unknown): Query {
  const { params } = (body ?? {}) as { params?: Query }
  if (typeof params !== 'object' || params === null) throw new BadInput('"params" is missing in the body.')
  return params
}

/**
 * Thrown replies pass through unchanged. Unknown problems are logged, and the client learns
 * nothing but the status 500 and a fixed text.
 */
export function refusal(problem: unknown): Reply {
  if (problem instanceof Reply) return problem
  if (problem instanceof BadInput) return plainText(problem.message, 400)
  if (problem instanceof URIError) return plainText('The address is wrongly encoded.', 400)
  console.error(problem)
  return plainText('The server failed.', 500)
}
