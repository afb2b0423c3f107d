import { optional, text } from '../http/input'
import { notFound, redirect } from '../http/reply'
import { route } from '../http/route'

/** Links shared with other people lead by way of a host of their own to a page of the site. */
export const referralLinks = [
  route({
    method: 'GET',
    host: 'links',
    path: '/referral',
    query: { adj_fallback: optional(text) },
    answer({ query, settings }) {
      const target = URL.canParse(query.adj_fallback ?? '') ? new URL(query.adj_fallback!) : undefined
      return target?.origin === settings.webApi ? redirect(target.href) : notFound()
    },
  }),
]
