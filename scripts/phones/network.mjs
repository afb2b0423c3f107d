// The native sides of `fetch` and `XMLHttpRequest`. Every request goes to the local servers, whatever host it names.
import { request } from 'node:http'
import { Silent } from './quiet.mjs'

/** `emit` tells the app's JavaScript of an event. */
export function makeNetwork(port, emit) {
  // Counts the requests whose answer has not been read to its end. `settle` in openPages.mjs polls
  // it on this same object, so it has to stay a property that changes in place.
  const network = { onItsWay: 0 }

  async function send(address, { method, headers, body }) {
    const { hostname, pathname, search } = new URL(address)
    // The connection goes to `port` on this machine, and the host that the app named survives only
    // in this header. It stands last, so it replaces a `host` among the app's own headers.
    const told = { ...Object.fromEntries(headers), host: `${hostname}:${port}` }
    network.onItsWay++
    try {
      const answer = await new Promise((resolve, reject) =>
        request({ port, method, path: pathname + search, headers: told }, resolve)
          .on('error', reject)
          .end(body),
      )
      const { statusCode: status, headers } = answer
      return { status, headers, body: Buffer.concat(await answer.toArray()) }
    } finally {
      // The count falls only after the whole body is read, and also when the request fails.
      // Otherwise one failed request would make each later `settle` wait its full ten seconds.
      network.onItsWay--
    }
  }

  network.ExpoFetchModule = {
    NativeRequest: class extends Silent {
      /**
       * The request gets its response object beforehand, and `start` fills in `answer`. Until then
       * the response's getters and readers have nothing to read from.
       */
      constructor(response) {
        super()
        this.response = response
      }
      async start(address, options, body) {
        this.response.answer = await send(address, { ...options, body })
      }
    },
    NativeResponse: class extends Silent {
      get status() {
        return this.answer.status
      }
      get _rawHeaders() {
        return Object.entries(this.answer.headers)
      }
      async arrayBuffer() {
        // A small Buffer can lie in a larger shared block of memory. The copy has a buffer of its
        // own, with exactly the bytes of the body.
        return new Uint8Array(this.answer.body).buffer
      }
      async text() {
        return this.answer.body.toString()
      }
    },
  }

  // Tells of one request in three events under the same id: status and headers, then the body in
  // one piece, then the end.
  async function answer(id, address, { responseType, ...options }) {
    const { status, headers, body } = await send(address, options)
    emit('didReceiveNetworkResponse', [id, status, headers, address])
    emit('didReceiveNetworkData', [id, body.toString(responseType === 'text' ? 'utf8' : 'base64')])
    emit('didCompleteNetworkResponse', [id, '', false])
  }
  let lastId = 0
  network.Networking = {
    sendRequest(...args) {
      // Android passes separate arguments, with an id that the caller chose. iOS passes one object
      // and a callback that wants to hear the id.
      if (typeof args[0] === 'string') {
        const [method, address, id, headers, data, responseType] = args // on Android
        return answer(id, address, { method, headers, body: data.string, responseType })
      }
      const [{ method, url, headers, data, responseType }, tellId] = args
      // The id is told before anything is sent, so the caller knows it when the first event
      // arrives. `answer` takes its value at once, and later requests may raise `lastId`.
      tellId(++lastId)
      answer(lastId, url, { method, headers: Object.entries(headers), body: data.string, responseType })
    },
  }
  return network
}
