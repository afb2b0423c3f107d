/*
 * Lets tests steer and watch a running server over HTTP. The routes built around a TestControl
 * reach the request log, faults, written answers and map limits; the others work on the world,
 * accounts and devices that their handlers are given. A change applies to the whole server, so
 * tests that share one also share its effects.
 */
import type { Fault } from './http/faults'
import {
  anything,
  BadInput,
  dictionary,
  flag,
  list,
  number,
  oneOf,
  optional,
  type Reader,
  record,
  text,
  wholeNumber,
} from './http/input'
import { notFound } from './http/reply'
import { route } from './http/route'
import type { PushMessage } from './platform/devices'
import type { TestControl } from './testControl'
import { caseNames, type Flight, type Ms, phases, type World } from './world/types'

/** Time as ms or as ISO 8601 text. */
const instant: Reader<number | undefined> = {
  // Text with anything but digits is parsed as a date, so '1970-01-01T00:01:00Z' becomes 60000;
  // digits alone go on to the number reader as they are.
  read: (value, name) =>
    optional(number).read(typeof value === 'string' && /\D/.test(value) ? Date.parse(value) : value, name),
}
/**
 * Only the envelope is checked: data may be any dictionary of texts, and the cast alone makes it
 * an alert message.
 */
const pushMessage = record({
  messageId: text,
  notification: optional(record({ title: text, body: text })),
  data: dictionary(text) as Reader<Record<string, string> & PushMessage['data']>,
})

const done = { ok: true }

const summary = (world: World, flight: Flight, at: Ms) => {
  const position = world.position(flight, at)
  return {
    fid: flight.fid,
    fnia: flight.leg.flightNumber?.iata,
    cs: flight.leg.callsign,
    acr: flight.aircraft?.registration,
    la: position?.lat,
    lo: position?.lon,
    phase: world.phase(flight, at),
  }
}

/** For tests only, never part of the product. */
export const testRoutes = (control: TestControl) => [...serverRoutes(control), ...worldRoutes]

const serverRoutes = (control: TestControl) => [
  route({
    method: 'POST',
    host: 'any',
    path: '/__test/reset',
    body: record({ seed: optional(wholeNumber), now: instant, rate: optional(number) }),
    answer({ body }) {
      // Without a seed, or with the present one, the world is reset; another seed builds a new
      // world on the same clock.
      control.reset(body)
      return done
    },
  }),
  route({
    method: 'POST',
    host: 'any',
    path: '/__test/faults',
    body: record({
      route: text,
      kind: oneOf<Fault['kind']>('status', 'text', 'empty', 'hang', 'drop', 'delay', 'grpc'),
      status: optional(wholeNumber),
      body: anything,
      ms: optional(number),
      grpcStatus: optional(wholeNumber),
      grpcMessage: optional(text),
      times: optional(wholeNumber),
    }),
    // The id is what a later DELETE takes to end this fault alone.
    answer: ({ body }) => ({ id: control.faults.add(body) }),
  }),
  route({
    method: 'DELETE',
    host: 'any',
    path: '/__test/faults',
    answer() {
      control.faults.remove()
      return done
    },
  }),
  route({
    method: 'DELETE',
    host: 'any',
    path: '/__test/faults/:id',
    answer({ path }) {
      control.faults.remove(Number(path.id))
      return done
    },
  }),
  route({
    method: 'POST',
    host: 'any',
    path: '/__test/script',
    body: record({ route: text, bodies: list(anything) }),
    answer({ body }) {
      // Each written answer uses up one body, and the newest matching script with bodies left goes
      // first. After a script of two bodies, the next request falls to an older script or the
      // normal answer.
      control.write(body)
      return done
    },
  }),
  route({
    method: 'GET',
    host: 'any',
    path: '/__test/requests',
    query: { route: optional(text) },
    // Requests below /__test/ are not logged, so asking for the log does not change it.
    answer: ({ query }) => control.log.list(query.route),
  }),
  route({
    method: 'DELETE',
    host: 'any',
    path: '/__test/requests',
    answer() {
      control.log.clear()
      return done
    },
  }),
  route({
    method: 'POST',
    host: 'any',
    path: '/__test/world',
    body: record({ maxFlights: optional(wholeNumber), exactFlights: optional(wholeNumber) }),
    answer({ body }) {
      // Both limits are replaced together, so a field left out lifts its limit.
      control.services.mapLimits = { most: body.maxFlights, exactly: body.exactFlights }
      return done
    },
  }),
]

const worldRoutes = [
  route({
    method: ['GET', 'POST'],
    host: 'any',
    path: '/__test/clock',
    body: record({ now: instant, rate: optional(number), advance: optional(number) }),
    answer({ world: { clock }, body }) {
      clock.set(body)
      return { now: clock.now(), rate: clock.rate }
    },
  }),
  route({
    method: 'GET',
    host: 'any',
    path: '/__test/flights',
    query: { case: oneOf(...caseNames) },
    answer: ({ world, query, now }) =>
      world.flightsOfCase(query.case, now).map(flight => summary(world, flight, now)),
  }),
  route({
    method: 'POST',
    host: 'any',
    path: '/__test/flights',
    body: record({
      fid: optional(wholeNumber),
      case: optional(oneOf(...caseNames)),
      set: record({
        squawk: optional(wholeNumber),
        diverted: optional(text),
        delayMinutes: optional(number),
        blocked: optional(flag),
        source: optional(text),
        hidden: optional(flag),
        position: optional(list(number)) as Reader<[number, number] | undefined>,
        heading: optional(number),
        altitude: optional(number),
        speed: optional(number),
        phase: optional(oneOf(...phases)),
      }),
    }),
    answer({ world, body, now }) {
      // A fid wins over a case, which stands for the first flight that the GET route above lists
      // for it. With neither, or with a case that has no flights now, the answer is not found.
      const fid = body.fid ?? (body.case && world.flightsOfCase(body.case, now)[0]?.fid)
      if (!fid || !world.flight(fid)) return notFound()
      // Checked before the patch, so that a refused request leaves the flight as it was.
      if (body.set.diverted && !world.airport(body.set.diverted))
        throw new BadInput('There is no such airport.')
      world.patch(fid, body.set)
      return { fid }
    },
  }),
  route({
    method: 'POST',
    host: 'any',
    path: '/__test/push',
    body: record({
      email: optional(text),
      deviceId: optional(text),
      message: pushMessage,
    }),
    answer({ accounts, platform, body: { deviceId, email, message } }) {
      const account = accounts
        .all()
        .find(({ devices, email: own }) => own === email || (deviceId && devices.includes(deviceId)))
      if (account) accounts.receive(account, message.data)
      accounts.save()
      // A device id limits the push to that device, even if no account has it; otherwise it goes
      // to each device of the account. Devices that are not connected are passed over.
      for (const device of deviceId ? [deviceId] : (account?.devices ?? [])) platform.push(device, message)
      return done
    },
  }),
  route({
    method: 'POST',
    host: 'any',
    path: '/__test/config',
    body: dictionary(text),
    answer({ platform, body }) {
      // The values are merged into the present ones and stay until a reset; flags are texts too,
      // such as 'false'.
      platform.changeRemoteConfig(body)
      return done
    },
  }),
  route({
    method: 'GET',
    host: 'any',
    path: '/__test/state',
    answer: ({ accounts }) => accounts.state(),
  }),
]
