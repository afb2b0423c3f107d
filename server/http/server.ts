import type { RequestListener } from 'node:http'
import type { Services } from '../services'
import { settingsFor } from '../settings'
import type { TestControl } from '../testControl'
import { testRoutes } from '../testRoutes'
import { allowOrigin, answerPreflight } from './crossOrigin'
import { answerExchange, refusal } from './endpoint'
import { openExchange } from './exchange'
import { hostName } from './hosts'
import { redirect } from './reply'
import type { Route } from './route'
import { makeRouter } from './router'
import { send } from './send'

/** Answers the requests to all host names. With `control` tests watch and disturb it; users' servers have none. */
export function answerRequests(routes: Route[], services: Services, control?: TestControl): RequestListener {
  const find = makeRouter(control ? [...testRoutes(control), ...routes] : routes)
  return async (message, response) => {
    allowOrigin(message, response)
    if (message.method === 'OPTIONS') return answerPreflight(message, response)
    const { host } = message.headers
    if (hostName(host).former) return send(response, redirect(settingsFor(host).webApi + message.url, 301))
    try {
      const exchange = await openExchange(message, response, find)
      const answer = () => answerExchange(exchange, services)
      const reply = await (control ? control.around(exchange, answer) : answer())
      if (reply) send(response, reply)
    } catch (problem) {
      // A client that leaves while it sends its body is no fault.
      if (!message.destroyed || message.complete) send(response, refusal(problem))
    }
  }
}
