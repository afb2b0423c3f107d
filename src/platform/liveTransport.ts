import { createGrpcWebTransport } from '@connectrpc/connect-web'
import type { LiveTransports } from './capabilities'
import { requestLanguage } from './requestLanguage'

export const liveTransport: LiveTransports = {
  create(baseUrl) {
    const transport = createGrpcWebTransport({ baseUrl, useBinaryFormat: true })
    return {
      async unary(method, input, { signal, timeout } = {}) {
        const headers = { 'Accept-Language': requestLanguage.code }
        const answer = await transport.unary(method, signal, timeout, headers, input)
        return answer.message
      },
    }
  },
}
