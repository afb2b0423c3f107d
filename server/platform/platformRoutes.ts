/*
 * Gives an app over HTTP what its device would get from the platform: settings, remote
 * configuration and a stream of events that lasts as long as the connection.
 */
import { withPicture } from '../accounts/alertTexts'
import { text, withDefault } from '../http/input'
import { stream } from '../http/reply'
import { route } from '../http/route'

export const platformRoutes = [
  route({ method: 'GET', host: 'any', path: '/__platform/settings', answer: ({ settings }) => settings }),
  route({
    method: 'GET',
    host: 'any',
    path: '/__platform/remote-config',
    answer: ({ platform }) => platform.remoteConfig(),
  }),
  route({
    method: 'GET',
    host: 'any',
    path: '/__platform/events',
    query: { device: withDefault(text, '') },
    answer: ({ platform, query, settings }) =>
      stream('text/event-stream', response => {
        const write = (event: string, data: object) =>
          response.write(`event: ${event}\ndata: ${JSON.stringify(data)}\n\n`)
        const close = platform.connect(query.device, {
          push: message => write('push', { ...message, data: withPicture(message.data, settings) }),
          config: () => write('config', {}),
        })
        // Lines that begin with a colon are comments in an event stream; they keep a quiet
        // connection from timing out.
        const heartbeat = setInterval(() => response.write(':\n\n'), 15_000)
        response.write(':\n\n')
        // Otherwise the timer and the registered device would outlive the connection.
        response.on('close', () => {
          clearInterval(heartbeat)
          close()
        })
      }),
  }),
]
