import { createGrpcWebTransport } from '@connectrpc/connect-web'
import type { LiveTransports } from './capabilities'

export const liveTransport: LiveTransports = {
  create(baseUrl) {
    const transport = createGrpcWebTransport({ baseUrl, useBinaryFormat: true })
    return {
      async unary(method, input, { signal, timeout } = {}) {
        try {
          const answer = await transport.unary(method, signal, timeout, undefined, input)
          return answer.message
        } catch (error) {
          // The library words it otherwise, and differently for every reason.
          if (signal?.aborted) throw new Error('Aborted')
          throw error
        }
      },
    }
  },
}
