/*
 * Writes a reply to the connection: text and bytes go out with their length, while a function
 * writes the body itself, except for HEAD.
 */
import type { ServerResponse } from 'node:http'
import type { Reply } from './reply'

export function send(response: ServerResponse, { status, type, body, headers }: Reply) {
  if (response.destroyed) return
  const open = typeof body === 'function'
  // The reply's own headers come last, so a picture's `Cache-Control` replaces `no-store`.
  response.writeHead(status, {
    ...(type && { 'Content-Type': type }),
    ...(!open && { 'Content-Length': Buffer.byteLength(body) }),
    'Cache-Control': 'no-store',
    ...headers,
  })
  if (!open) response.end(body)
  else if (response.req.method === 'HEAD') response.end()
  else body(response)
}
