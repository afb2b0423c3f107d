/*
 * Serves the built web app from a folder. `file` finds the file, or the first page for addresses
 * inside the app, and then decides in a fixed order: unchanged, a range, compressed, or the plain
 * file. The headers in `common` go with all of these replies. Uncompressed content is streamed by
 * `send`, while compressed content comes from `compressed` as a whole buffer.
 */
import { createReadStream } from 'node:fs'
import { stat } from 'node:fs/promises'
import type { IncomingHttpHeaders, ServerResponse } from 'node:http'
import { extname, join, resolve, sep } from 'node:path'
import { bestEncoding, compressed } from './compression'
import { notFound, Reply, redirect } from './reply'
import { type Route, route } from './route'

const types: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.mp3': 'audio/mpeg',
  '.otf': 'font/otf',
  '.pbf': 'application/x-protobuf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.txt': 'text/plain; charset=utf-8',
  '.wasm': 'application/wasm',
  '.wav': 'audio/wav',
  '.webmanifest': 'application/manifest+json',
  '.webp': 'image/webp',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
}

/** The others are compressed already, or read in pieces as map archives are. */
const compressible = '.css .html .js .json .map .otf .svg .ttf .txt .wasm .webmanifest'.split(' ')

/** A name with a hash of the content: it is never used for anything else. */
const lasting = /[-.][0-9a-f]{16,}\.\w+$/

/** The built web app below `/app/`. */
export const appRoutes = (folder: string): Route[] => [
  route({
    method: 'GET',
    host: 'any',
    path: '/app/*',
    // Without the slash at the end, relative links in the page would be resolved against `/`
    // instead of `/app/`.
    answer: ({ address, headers, path }) =>
      address.split('?')[0] === '/app' ? redirect('/app/') : file(resolve(folder), path.rest, headers),
  }),
]

async function file(folder: string, name: string, headers: IncomingHttpHeaders): Promise<Reply> {
  const path = join(folder, name || 'index.html')
  // `join` has already resolved any `..`, so the start of the path shows whether it left the
  // folder. The separator matters: without it a neighbour such as `web2` would pass for a part of
  // `web`.
  if (!path.startsWith(folder + sep) || path.includes('\0')) return notFound()
  // A failing `stat` counts as no file. The second call for `index.html` cannot go on for ever,
  // because that name has an ending and gives a 404 if it is missing too.
  const found = await stat(path).catch(() => undefined)
  // Addresses of pages inside the app have no file of their own.
  if (!found?.isFile()) return extname(name) ? notFound() : file(folder, 'index.html', headers)

  const ending = extname(path).toLowerCase()
  const type = types[ending] ?? 'application/octet-stream'
  // Size and time of change make the tag, so a rebuilt file gets a new one without its content
  // being read.
  const tag = `"${found.size.toString(36)}-${Math.floor(found.mtimeMs).toString(36)}"`
  const common = {
    ETag: tag,
    'Accept-Ranges': 'bytes',
    'Cache-Control': lasting.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache',
    Vary: 'Origin, Accept-Encoding',
  }
  // Comes before the range, so a client that holds the current file gets no body at all.
  if (headers['if-none-match'] === tag) return new Reply(304, '', '', common)

  const range = rangeOf(headers.range, found.size)
  if (range === 'outside')
    return new Reply(416, '', '', { ...common, 'Content-Range': `bytes */${found.size}` })
  if (range) {
    // Both ends are included, hence the 1 in the length: 2 to 4 is 3 bytes.
    const { from, to } = range
    return new Reply(206, type, send(path, from, to), {
      ...common,
      'Content-Length': String(to - from + 1),
      'Content-Range': `bytes ${from}-${to}/${found.size}`,
    })
  }
  // Reached only without a range, since the offsets of a range count in the uncompressed file.
  const encoding = compressible.includes(ending) ? bestEncoding(headers['accept-encoding']) : undefined
  if (encoding)
    return new Reply(200, type, await compressed(path, tag, encoding), {
      ...common,
      'Content-Encoding': encoding,
    })
  return new Reply(200, type, send(path), { ...common, 'Content-Length': String(found.size) })
}

/**
 * Gives back a function that writes into the response later. If reading fails, the connection is
 * cut, so the client does not take half a file for a whole one.
 */
const send = (path: string, start?: number, end?: number) => (response: ServerResponse) =>
  void createReadStream(path, { start, end })
    .on('error', () => response.destroy())
    .pipe(response)

/** "bytes=0-99", "bytes=100-", "bytes=-50"; several ranges at once are answered with the whole file. */
function rangeOf(header: string | undefined, size: number) {
  // A missing header or one of another form leaves `first` undefined, and the whole file is sent.
  const [, first, last] = /^bytes=(\d*)-(\d*)$/.exec(header ?? '') ?? []
  if (first === undefined || (!first && !last)) return undefined
  // Without a first number the last one is a length from the end: "-50" of 200 bytes starts at
  // 150, and a length beyond the size starts at 0.
  const from = first ? Number(first) : Math.max(0, size - Number(last))
  const to = first && last ? Math.min(Number(last), size - 1) : size - 1
  // With 10 bytes "10-" gives 10 to 9 and is outside. An end past the last byte is only cut back.
  return from > to ? 'outside' : { from, to }
}
