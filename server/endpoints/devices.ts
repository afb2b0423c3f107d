/*
 * Keeps the push tokens of an account: one route adds a token, the other takes it out. Both trim
 * the body, so that a space or line break around a token does not make it another one, and save
 * the accounts afterwards.
 */
import { optional, text } from '../http/input'
import { plainText } from '../http/reply'
import { accountRoute, route } from '../http/route'
import { notSignedIn } from './bearerRoute'
import { success } from './outcomes'

/** The body is the push token of the device as plain text. */
export const deviceRoutes = [
  accountRoute({
    method: 'POST',
    host: 'site',
    path: '/notifications/device',
    bodyKind: 'text',
    body: text,
    answer({ account, accounts, body }) {
      const device = body.trim()
      if (!device) return plainText('The push token is missing.', 400)
      // A device may register again and again; its token stays in the list once.
      if (!account.devices.includes(device)) account.devices.push(device)
      accounts.save()
      return success
    },
  }),
  route({
    method: 'DELETE',
    host: 'site',
    path: '/notifications/device',
    query: { token: optional(text), email: optional(text) },
    bodyKind: 'text',
    body: text,
    answer({ accounts, body, query }) {
      const account = accounts.byToken(query.token) ?? accounts.byEmail(query.email ?? '')
      if (!account) return notSignedIn()
      // A token that is not in the list changes nothing, and the answer is still a success.
      account.devices = account.devices.filter(device => device !== body.trim())
      accounts.save()
      return success
    },
  }),
]
