import type { IncomingMessage, ServerResponse } from 'node:http'

/** The app runs on other host names than most of its servers, so every answer allows the caller's origin. */
export function allowOrigin({ headers }: IncomingMessage, response: ServerResponse) {
  response.setHeader('Access-Control-Allow-Origin', headers.origin ?? '*')
  response.setHeader('Access-Control-Allow-Credentials', 'true')
  response.setHeader('Access-Control-Expose-Headers', 'grpc-status, grpc-message')
  response.setHeader('Cross-Origin-Resource-Policy', 'cross-origin')
  response.setHeader('Vary', 'Origin')
}

export function answerPreflight({ headers }: IncomingMessage, response: ServerResponse) {
  response.writeHead(204, {
    'Access-Control-Allow-Methods': 'GET, POST, DELETE, OPTIONS',
    'Access-Control-Allow-Headers': headers['access-control-request-headers'] ?? '',
    'Access-Control-Max-Age': '86400',
  })
  response.end()
}
