/*
 * Carries single protobuf messages over gRPC-Web within the ordinary routes. `grpcRoute` declares
 * a POST whose body is unpacked by `requestMessage`; its handler checks message, deadline and
 * owner token in this order before it calls `answer`. Results and refusals alike leave as frames,
 * the last of which is a trailer with the status.
 */
import {
  type DescMessage,
  fromBinary,
  fromJson,
  type JsonValue,
  type MessageShape,
  toBinary,
} from '@bufbuild/protobuf'
import type { KeyValue } from '@/api/live/flights_pb'
import type { Reader } from '../http/input'
import { Reply } from '../http/reply'
import { type Request, type Route, route } from '../http/route'

/** Codes of the protocol. */
export const grpcStatus = { invalid: 3, late: 4, unknownMethod: 12, unavailable: 14, notSignedIn: 16 }

const type = 'application/grpc-web+proto'
const header = 5

/** Kind (0 = message, 80 hex = trailers), length, content. */
function frame(kind: number, content: Uint8Array) {
  const bytes = Buffer.alloc(header + content.length)
  bytes.writeUInt8(kind, 0)
  bytes.writeUInt32BE(content.length, 1)
  bytes.set(content, header)
  return bytes
}

/**
 * The text is percent-encoded, so line breaks or non-ASCII characters in it cannot break the
 * trailer's lines.
 */
const trailer = (status: number, text = '') =>
  frame(0x80, Buffer.from(`grpc-status:${status}\r\ngrpc-message:${encodeURIComponent(text)}\r\n`))

/**
 * HTTP status 200 even for a failure: the client learns of it from the trailer, which comes here
 * without a message before it.
 */
export const grpcError = (status: number, text: string) => new Reply(200, type, trailer(status, text))

const messageReply = (message: Uint8Array) =>
  new Reply(200, type, Buffer.concat([frame(0, message), trailer(0)]))

/** The single message of a request; `undefined` when there is none that can be read. */
const requestMessage = <I extends DescMessage>(schema: I): Reader<MessageShape<I> | undefined> => ({
  read(value) {
    const body = value as Buffer
    if (body.length < header || body.readUInt8(0) !== 0) return undefined
    // A length of 12 gives an end of 17, so a body of 16 bytes counts as unreadable; bytes behind
    // the end are ignored.
    const end = header + body.readUInt32BE(1)
    if (end > body.length) return undefined
    try {
      return fromBinary(schema, body.subarray(header, end))
    } catch {
      return undefined
    }
  },
})

/** "7500m" are 7500 ms. */
function deadline({ headers, receivedAt }: Request) {
  // A missing header becomes the text "undefined", which does not match, and so there is no
  // deadline. "2S" on a request received at 10,000 gives 12,000.
  const [, amount, unit] = /^(\d+)([HMSmun])$/.exec(String(headers['grpc-timeout'])) ?? []
  const ms = { H: 3_600_000, M: 60_000, S: 1000, m: 1, u: 1e-3, n: 1e-6 }[unit ?? '']
  return ms === undefined ? Number.POSITIVE_INFINITY : receivedAt + Number(amount) * ms
}

/** Declares one method of the live-data service. */
export function grpcRoute<I extends DescMessage, O extends DescMessage>(
  method: { name: string; parent: { typeName: string }; input: I; output: O },
  answer: (message: MessageShape<I>, request: Request) => MessageShape<O>,
): Route {
  const declared = route({
    method: 'POST',
    host: 'live',
    path: `/${method.parent.typeName}/${method.name}`,
    bodyKind: 'bytes',
    body: requestMessage(method.input),
    answer(request) {
      if (!request.body) return grpcError(grpcStatus.invalid, 'The request cannot be read.')
      if (Date.now() > deadline(request)) return grpcError(grpcStatus.late, 'The deadline has passed.')
      // Not every input message has `auth`; without it, or with an empty token, the request goes
      // on as one without an owner.
      const { auth = [] } = request.body as { auth?: KeyValue[] }
      const ownerToken = auth.find(({ k }) => k === 'qz_token')?.v
      if (ownerToken && !request.accounts.isOwnerToken(ownerToken))
        return grpcError(grpcStatus.notSignedIn, 'Unknown station owner.')
      return messageReply(toBinary(method.output, answer(request.body, request)))
    },
  })
  // Takes the same framing as a real answer; nothing written becomes the empty message.
  const encode = (written: unknown) =>
    messageReply(toBinary(method.output, fromJson(method.output, (written ?? {}) as JsonValue)))
  return { ...declared, encode }
}
