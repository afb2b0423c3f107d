import type { Account } from '../accounts/accounts'
import type { Reader } from '../http/input'
import { json } from '../http/reply'
import { type Request, route } from '../http/route'

export const notSignedIn = () => json({ status: 'error', message: 'Not signed in.' }, 401)

type BearerRequest<B> = Request<never, object, B> & { account: Account; token: string }

/**
 * A request of a user who is known by the header `Authorization`. Elsewhere that header says nothing: it can be
 * that of a former user.
 */
export const bearerRoute = <B = undefined>(
  path: string,
  answer: (request: BearerRequest<B>) => unknown,
  body?: Reader<B>,
) =>
  route({
    method: 'POST',
    host: 'site',
    path,
    body,
    answer(request) {
      const account = request.accounts.byToken(request.bearer)
      return account
        ? answer({ ...request, account, token: request.bearer! } as BearerRequest<B>)
        : notSignedIn()
    },
  })
