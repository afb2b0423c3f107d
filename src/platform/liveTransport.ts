import { createGrpcWebTransport } from '@connectrpc/connect-web'
import type { LiveTransports } from './capabilities'

export const liveTransport: LiveTransports = {
  create(baseUrl) {
    const transport = createGrpcWebTransport({ baseUrl, useBinaryFormat: true })
    return {
      async unary(method, input, { signal, timeout } = {}) {
        const answer = await transport.unary(method, signal, timeout, undefined, input)
        return answer.message
      },
    }
  },
}
