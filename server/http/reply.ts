import type { ServerResponse } from 'node:http'

/** Any answer that is not JSON with status 200. Handlers return it or throw it. */
export class Reply {
  constructor(
    readonly status: number,
    readonly type: string,
    /** A function writes the body itself, as endless streams do. */
    readonly body: string | Uint8Array | ((response: ServerResponse) => void),
    readonly headers: Record<string, string> = {},
  ) {}
}

const plain = 'text/plain; charset=utf-8'

export const json = (value: unknown, status = 200) =>
  new Reply(status, 'application/json; charset=utf-8', JSON.stringify(value))
export const plainText = (body: string, status = 200) => new Reply(status, plain, body)
export const html = (body: string) => new Reply(200, 'text/html; charset=utf-8', body)
/** Status 200 without a body, such as "your list is current". */
export const empty = () => new Reply(200, 'application/json; charset=utf-8', '')
export const notFound = () => new Reply(404, plain, 'Not found')
export const redirect = (address: string, status = 302) => new Reply(status, plain, '', { Location: address })

/** A picture, kept by the client for a day. */
export const picture = (type: 'image/svg+xml' | 'image/png' | 'image/jpeg', body: string | Uint8Array) =>
  new Reply(200, type, body, { 'Cache-Control': 'public, max-age=86400' })

/** An open body: headers are sent at once, `write` goes on until the client leaves. */
export const stream = (type: string, write: (response: ServerResponse) => void) => new Reply(200, type, write)
