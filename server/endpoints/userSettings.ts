/*
 * Stores what users send: a locale or a setting on their account, and contact messages. The first
 * two handlers change the account object in place and then call `accounts.save()`, so the change
 * has to come before the save. The contact handler looks up no account and hands its message to
 * `accounts.addMessage`.
 */
import { oneOf, optional, record, text, withDefault } from '../http/input'
import { route } from '../http/route'
import { bearerRoute, notSignedIn } from './bearerRoute'
import { success } from './outcomes'

export const userSettingRoutes = [
  bearerRoute(
    '/api/update-locale',
    ({ account, accounts, body }) => {
      account.locale = body.locale
      accounts.save()
      return success
    },
    record({ locale: text }),
  ),
  route({
    method: 'POST',
    host: 'site',
    path: '/set-user-setting',
    body: record({
      setting: oneOf('designator'),
      value: oneOf('iata', 'icao'),
      token: withDefault(text, ''),
    }),
    answer({ accounts, body }) {
      // A body without a token is looked up with the default from the record, and a token without
      // an account ends in `notSignedIn()`.
      const account = accounts.byToken(body.token)
      if (!account) return notSignedIn()
      account[body.setting] = body.value
      accounts.save()
      return success
    },
  }),
  route({
    method: 'POST',
    host: 'site',
    path: '/api/contact',
    body: record({
      full_name: withDefault(text, ''),
      email: text,
      subject: withDefault(text, ''),
      message: text,
      uuid: optional(text),
    }),
    answer({ accounts, body: { full_name: fullName, ...message } }) {
      accounts.addMessage({ fullName, ...message })
      return success
    },
  }),
]
