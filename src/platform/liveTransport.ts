import { create, fromBinary, toBinary } from '@bufbuild/protobuf'
import type { LiveTransports } from './capabilities'
import { requestLanguage } from './requestLanguage'

const HEADER = 5 // bytes before each part of a body: its kind and its length
const TRAILERS = 0x80 // the kind of the last part; a message is 0

function pack(message: Uint8Array) {
  const body = new Uint8Array(HEADER + message.length)
  new DataView(body.buffer).setUint32(1, message.length)
  body.set(message, HEADER)
  return body
}

/** The message of an answer. The trailers after it tell whether the call went well. */
function unpack(body: ArrayBuffer) {
  const view = new DataView(body)
  let message: Uint8Array | undefined
  for (let at = 0; at < body.byteLength; ) {
    const part = new Uint8Array(body, at + HEADER, view.getUint32(at + 1))
    if (view.getUint8(at) === TRAILERS)
      checkStatus(/grpc-status: *(\d+)/i.exec(new TextDecoder().decode(part))?.[1])
    else message = part
    at += HEADER + part.length
  }
  if (!message) throw new Error('The live service sent no message.')
  return message
}

function checkStatus(status: string | null | undefined) {
  if (status && status !== '0') throw new Error(`The live service answered with status ${status}.`)
}

const TICKS = 10

/** A page that is busy starting misses ticks: it may not take its own silence for that of the service. */
function runOut(time: number, end: () => void) {
  let ticks = TICKS
  return setInterval(() => {
    if (--ticks === 0) end()
  }, time / TICKS)
}

/** Calls methods by the rules of gRPC-web. */
export const liveTransport: LiveTransports = {
  create: baseUrl => ({
    async unary(method, input, { signal, timeout } = {}) {
      async function call(callSignal: AbortSignal) {
        const response = await fetch(`${baseUrl}/${method.parent.typeName}/${method.name}`, {
          method: 'POST',
          headers: {
            'Content-Type': 'application/grpc-web+proto',
            'X-Grpc-Web': '1',
            'Accept-Language': requestLanguage.code,
            ...(timeout && { 'Grpc-Timeout': `${timeout}m` }),
          },
          body: pack(toBinary(method.input, create(method.input, input))),
          signal: callSignal,
        })
        if (!response.ok) throw new Error(`The live service answered with ${response.status}.`)
        checkStatus(response.headers.get('grpc-status')) // an answer without a body has it here
        return fromBinary(method.output, unpack(await response.arrayBuffer()))
      }

      const controller = new AbortController()
      let abort = () => {}
      // An iPhone never tells that a body has broken off, nor ends its reading when the call is aborted.
      const aborted = new Promise<never>((_, reject) => {
        abort = () => {
          controller.abort()
          reject(new Error('The call was aborted.'))
        }
      })
      signal?.addEventListener('abort', abort)
      const timer = timeout ? runOut(timeout, abort) : undefined
      try {
        return await Promise.race([call(controller.signal), aborted])
      } finally {
        clearInterval(timer)
        signal?.removeEventListener('abort', abort)
      }
    },
  }),
}
