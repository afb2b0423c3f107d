/** @jest-environment node */
import { testNow } from '../testClient'
import { Clock } from '../world/clock'
import { createWorld } from '../world/createWorld'
import type { FlightPatch } from '../world/types'
import { Accounts } from './accounts'
import { tellAlert } from './alertTexts'
import { AlertWatch } from './alertWatch'
import type { AlertRule } from './types'

const minute = 60_000
const clock = new Clock()
const world = createWorld({ clock })
const push = jest.fn()

/**
 * Resets the shared clock, world and mock, so that tests do not see each other's changes. The rule
 * must be in place before the first look, since the watch remembers only flights that a rule asks
 * for.
 */
function startWatch(rule: Partial<AlertRule>) {
  clock.reset({ now: testNow, rate: 0 })
  world.reset()
  push.mockClear()
  // The flight must be in the air already, with over 40 minutes left, so that a limit of 30
  // minutes still lies ahead.
  const flight = world
    .flightsOfCase('flight-plan', testNow)
    .find(({ real }) => real.takeOff < testNow && real.landing - testNow > 40 * minute)!
  const accounts = new Accounts(world)
  const user = accounts.byEmail('new@tovren.test')!
  const filters = { flightNumber: flight.leg.flightNumber!.iata }
  user.rules = [
    { id: 'r-1', eventTypes: [], filters, parameters: {}, sendEmail: false, singleUse: false, ...rule },
  ]
  user.devices = ['phone']
  const platform = { push } as never
  const watch = new AlertWatch({ world, accounts, platform, mapLimits: {} })
  // The first look has nothing to compare with and tells nothing; it only records the state that
  // later looks start from.
  watch.look()
  const lookAfter = (advance: number) => {
    clock.set({ advance })
    watch.look()
    // Lists the whole inbox, not just the news, so an unchanged list proves that nothing was told
    // twice.
    return user.inbox.map(({ event_type }) => event_type)
  }
  return { flight, lookAfter, user }
}

test.each<[string, FlightPatch, string]>([
  ['an emergency code', { squawk: 7600 }, 'SQUAWK_CHANGED'],
  ['a diversion', { diverted: 'EGCC' }, 'DIVERTED'],
  ['a landing', { phase: 'landed' }, 'LANDED'],
])('%s reaches inbox and devices once', (_, patch, type) => {
  const { flight, lookAfter, user } = startWatch({ eventTypes: [type as never] })
  // 5000 ms is the shortest advance after which the watch looks again.
  expect(lookAfter(5000)).toEqual([])
  world.patch(flight.fid, patch)
  expect(lookAfter(5000)).toEqual([type])
  expect(lookAfter(5000)).toEqual([type])
  expect(push).toHaveBeenCalledWith(
    'phone',
    expect.objectContaining({ data: expect.objectContaining(user.inbox[0]) }),
  )
})

test('the limit of minutes to the destination counts when it is passed', () => {
  const { flight, lookAfter, user } = startWatch({
    parameters: { minutesToDestination: 30 },
    eventTypes: ['UPDATED'],
  })
  const untilLimit = flight.real.landing - 30 * minute - clock.now()
  // Steps of 9 minutes stay below the 10 that count as a jump. With 20 minutes to the limit the
  // loop looks at 9 and 18, and the step after it, to 27, passes the limit.
  while (clock.now() < testNow + untilLimit - 9 * minute) expect(lookAfter(9 * minute)).toEqual([])
  expect(lookAfter(9 * minute)).toEqual(['UPDATED'])
  const { fnia } = user.inbox[0]!
  expect(tellAlert(world, user.inbox[0]!, 'en').title).toBe(fnia)
  expect(push.mock.lastCall[1].notification.title).toBe(`${fnia} · 30 min away`)
})

test('after a jump of the clock only a landing that was waited for once is told, and its rule ends', () => {
  const { lookAfter, user } = startWatch({ singleUse: true })
  // 300 minutes count as a jump. The rule names no event types and so asks for all, yet only the
  // landing comes through.
  expect(lookAfter(300 * minute)).toEqual(['LANDED'])
  expect(user.rules).toEqual([])
  // The same jump tells a lasting rule nothing, not even the landing.
  expect(startWatch({}).lookAfter(300 * minute)).toEqual([])
})
