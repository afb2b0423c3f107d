/*
 * Collects a request's body and turns it into what the route expects. Both failures are thrown,
 * and `refusal` makes replies with 413 and 400 of them.
 */
import type { IncomingMessage } from 'node:http'
import { BadInput } from './input'
import { plainText } from './reply'

const limit = 2 * 1024 * 1024

export async function readBody(message: IncomingMessage): Promise<Buffer> {
  const chunks: Buffer[] = []
  let size = 0
  for await (const chunk of message) {
    // Counts dropped chunks too, so the size stays over the limit once it has passed it.
    size += chunk.length
    // Read to its end all the same: the client only listens to the answer then.
    if (size <= limit) chunks.push(chunk)
  }
  if (size > limit) throw plainText('The body is too large.', 413)
  return Buffer.concat(chunks)
}

export function parseBody(bytes: Buffer, kind: 'json' | 'text' | 'bytes' = 'json'): unknown {
  if (kind === 'bytes') return bytes
  const text = bytes.toString('utf8')
  // An empty body becomes `undefined`, since `JSON.parse` would throw on it.
  if (kind === 'text' || text === '') return text || undefined
  try {
    return JSON.parse(text)
  } catch {
    throw new BadInput('The body is no JSON.')
  }
}
