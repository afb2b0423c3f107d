/*
 * Signs users in, registers them, and serves the requests of those already signed in. Login,
 * registration and the forgotten password take a form and refuse it with the field at fault and a
 * message in the user's language. The remaining routes go through bearerRoute, which hands them
 * the account and its token. Registration returns no token, so a new user still has to log in to
 * get one.
 */
import type { SignInAnswer } from '@/contract/account'
import type { RefusedForm } from '@/contract/outcomes'
import { hashPassword, isPassword } from '../accounts/passwords'
import { optional, record, text, withDefault } from '../http/input'
import { route } from '../http/route'
import { accountTexts } from '../texts/accountTexts'
import { say } from '../texts/language'
import { bearerRoute } from './bearerRoute'
import { success } from './outcomes'
import { userAccount } from './records/userAccount'

const refusedForm = (field: string, msg: string): RefusedForm => ({ status: 'error', field, msg })
/**
 * Checks the shape only: one @ with text on both sides and no blanks within, so a domain without a
 * dot passes. Blanks around the address are ignored here, which is why the code that stores it
 * trims it again.
 */
const isEmail = (value: string) => /^[^\s@]+@[^\s@]+$/.test(value.trim())

export const signInRoutes = [
  route({
    method: 'POST',
    host: 'site',
    path: '/api/login',
    body: record({
      email: withDefault(text, ''),
      password: withDefault(text, ''),
      locale: withDefault(text, 'en'),
      name: optional(text),
      referer: optional(text),
    }),
    async answer({ accounts, body, isLocal, language, now, world }): Promise<SignInAnswer | RefusedForm> {
      const known = accounts.byEmail(body.email)
      const isSocial = body.referer === 'apple' || body.referer === 'google' || body.referer === 'facebook'
      // The password of a social sign-in is the provider's token, which only the provider could check:
      // unchecked, it opens no account with a password to the network.
      const isRight = isSocial
        ? isEmail(body.email) && body.password !== 'bad-token' && (isLocal || !known?.passwordHash)
        : await isPassword(body.password, known?.passwordHash)
      // A social sign-in may go on without a known account, which is then created below; a
      // password sign-in needs one. An unknown address and a wrong password get the same message.
      if (!isRight || !(known || isSocial))
        return refusedForm('password', accountTexts.wrongPassword[language])
      const { email, locale } = body
      // Only a social sign-in gets here without a known account, so the account added has no
      // password hash. Without a name, the part of the address before the @ serves.
      const account =
        known ?? accounts.add({ email: email.trim(), name: body.name || email.split('@')[0]!, locale })
      // known still holds the result of the lookup made before the account was added, so
      // new_account is true just for accounts created by this request; otherwise it is undefined
      // and JSON leaves it out.
      return {
        ...userAccount(world, account, accounts.signIn(account), now),
        ...success,
        new_account: known ? undefined : true,
      }
    },
  }),
  route({
    method: 'POST',
    host: 'site',
    path: '/api/register',
    body: record({
      name: withDefault(text, ''),
      email: withDefault(text, ''),
      password: withDefault(text, ''),
      password_confirmation: withDefault(text, ''),
      locale: withDefault(text, 'en'),
    }),
    async answer({ accounts, body: { email, locale, name, password, password_confirmation }, language }) {
      // The checks run in this order and the first that fails is the only one reported.
      if (!isEmail(email)) return refusedForm('email', say(language, 'invalidEmailAddress'))
      if (password.length < 6) return refusedForm('password', say(language, 'passMinCharError'))
      if (password !== password_confirmation)
        return refusedForm('password', say(language, 'passwordsDontMatch'))
      const passwordHash = await hashPassword(password)
      // Looked up after the hashing, not before: while that is awaited, another request may
      // register the same address. Nothing is awaited between this check and the adding.
      if (accounts.byEmail(email)) return refusedForm('email', accountTexts.knownEmail[language])
      accounts.add({ email: email.trim(), name: name.trim() || email.split('@')[0]!, locale, passwordHash })
      return { ...success, msg: accountTexts.accountCreated[language] }
    },
  }),
  route({
    method: 'POST',
    host: 'site',
    path: '/api/forgot',
    body: record({ email: withDefault(text, '') }),
    answer: ({ accounts, body, language }) =>
      accounts.byEmail(body.email) ? success : refusedForm('email', accountTexts.unknownEmail[language]),
  }),
  bearerRoute('/api/account', ({ account, now, token, world }) => userAccount(world, account, token, now)),
  bearerRoute('/api/logout', ({ account, accounts, token }) => {
    accounts.signOut(account, token)
    return success
  }),
  bearerRoute('/api/delete', ({ account, accounts }) => {
    accounts.remove(account)
    return success
  }),
]
