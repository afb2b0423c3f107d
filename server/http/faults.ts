/*
 * Lets tests replace or delay the server's answers. `Faults` keeps the active switches and picks
 * one for a request; `spoil` then acts it out, either with a reply of its own or by calling
 * `answer` for the real one. Counting happens in `take`, so a fault is used up even if its client
 * never gets an answer.
 */
import { setTimeout as wait } from 'node:timers/promises'
import type { Exchange } from './exchange'
import { plainText, Reply } from './reply'
import { fits, type Logged } from './requestLog'

export interface Fault {
  /** Pattern as in `fits`. */
  route: string
  kind: 'status' | 'text' | 'empty' | 'hang' | 'drop' | 'delay' | 'grpc'
  status?: number
  body?: unknown
  ms?: number
  grpcStatus?: number
  grpcMessage?: string
  /** Used up after so many requests; default: until removed. */
  times?: number
}

/** Switches by which a test makes the server fail. */
export class Faults {
  private active: (Fault & { id: number })[] = []
  private lastId = 0

  add(fault: Fault) {
    this.lastId += 1
    // Put in front, so `take` finds the newest first. The copy keeps the countdown out of the
    // caller's object.
    this.active.unshift({ ...fault, id: this.lastId })
    return this.lastId
  }

  remove(id?: number) {
    // Without an id all faults go.
    this.active = id === undefined ? [] : this.active.filter(fault => fault.id !== id)
  }

  /** The newest fault that fits, counted as used. */
  take(entry: Logged): Fault | undefined {
    const fault = this.active.find(({ route }) => fits(route, entry))
    if (fault?.times !== undefined) {
      // With `times: 2` the first request leaves 1, and the second leaves 0 and removes the fault,
      // which is still returned for that request.
      fault.times -= 1
      if (fault.times <= 0) this.remove(fault.id)
    }
    return fault
  }
}

/** The spoiled answer; `undefined` = there is none. */
export async function spoil(
  fault: Fault,
  { response }: Exchange,
  answer: () => Promise<Reply | undefined>,
): Promise<Reply | undefined> {
  const asText = (body: unknown) => (typeof body === 'string' ? body : JSON.stringify(body))
  switch (fault.kind) {
    case 'status':
      return plainText(asText(fault.body ?? ''), fault.status ?? 500)
    case 'text':
      return plainText(asText(fault.body ?? 'Server Error'))
    case 'empty':
      return plainText('')
    case 'hang':
      // The response is neither written nor ended here, so the client keeps waiting.
      return undefined
    case 'drop':
      response.destroy()
      return undefined
    case 'delay':
      await wait(fault.ms ?? 0)
      // The real answer is worked out after the wait, so it shows the state of that later moment.
      return answer()
    case 'grpc':
      // The HTTP status stays 200, as gRPC tells its failures in headers of its own. The message
      // is percent-encoded because a header cannot hold every character.
      return new Reply(200, 'application/grpc-web+proto', '', {
        'grpc-status': String(fault.grpcStatus ?? 14),
        'grpc-message': encodeURIComponent(fault.grpcMessage ?? ''),
      })
  }
}
