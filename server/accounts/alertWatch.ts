import type { Services } from '../services'
import type { Fid, Flight, Ms, World } from '../world/types'
import { type FlightEvent, makeAlert } from './alertTexts'
import { eventsBetween, type FlightState, limitsPassed, stateOf } from './flightEvents'
import { meetsFilters } from './ruleFilters'
import type { Account, AlertParameters, AlertRule } from './types'

const lookEvery = 5_000
const greatestStep = 600_000
const ahead = 3 * 3_600_000

interface Change {
  flight: Flight
  before: FlightState
  now: FlightState
  events: FlightEvent[]
}

/** Looks every 5 seconds of the world's clock what happened to flights, and tells the users who asked for it. */
export class AlertWatch {
  private world?: World
  private lastLook = 0
  private states = new Map<Fid, FlightState>()

  constructor(private readonly services: Services) {}

  /** Returns what ends the watch. */
  start() {
    const timer = setInterval(() => this.look(), 1000).unref()
    return () => clearInterval(timer)
  }

  look() {
    const { world } = this.services
    const now = world.clock.now()
    const isSameWorld = world === this.world
    if (isSameWorld && now >= this.lastLook && now - this.lastLook < lookEvery) return
    const jumped = Math.abs(now - this.lastLook) > greatestStep
    const changes = this.changes(now)
    this.world = world
    this.lastLook = now
    if (!isSameWorld) return
    for (const account of [...this.services.accounts.all()]) this.tell(account, changes, now, jumped)
  }

  /** Flights that someone watches, with what happened to them since the last look. */
  private changes(now: Ms): Change[] {
    const { accounts, world } = this.services
    const users = accounts.all()
    const rules = users.flatMap(account => account.rules)
    const watchesAll = users.some(account => account.squawkAlerts)
    const flights = new Set([...world.live(now), ...world.flights({}, now - ahead, now + ahead)])
    const states = new Map<Fid, FlightState>()
    const changes: Change[] = []
    for (const flight of flights) {
      if (flight.blocked || !(watchesAll || rules.some(({ filters }) => meetsFilters(flight, filters))))
        continue
      const state = stateOf(world, flight, now)
      const before = this.states.get(flight.fid)
      states.set(flight.fid, state)
      if (before) changes.push({ flight, before, now: state, events: eventsBetween(before, state) })
    }
    this.states = states
    return changes
  }

  private tell(account: Account, changes: Change[], now: Ms, jumped: boolean) {
    for (const change of changes) {
      const sent = new Set<string>()
      const send = (event: FlightEvent, limits?: AlertParameters) => {
        const name = event.type === 'UPDATED' ? event.limit : event.type
        if (!sent.has(name)) this.send(account, change.flight, event, now, limits)
        sent.add(name)
      }
      for (const rule of account.rules.filter(({ filters }) => meetsFilters(change.flight, filters))) {
        const events = eventsFor(rule, change).filter(
          ({ type }) => !jumped || (type === 'LANDED' && rule.singleUse),
        )
        for (const event of rule.singleUse ? events.slice(0, 1) : events) send(event, rule.parameters)
        if (rule.singleUse && events.length > 0) account.rules = account.rules.filter(other => other !== rule)
      }
      if (account.squawkAlerts && !jumped)
        for (const event of change.events.filter(({ type }) => type === 'SQUAWK_CHANGED')) send(event)
    }
  }

  private send(account: Account, flight: Flight, event: FlightEvent, now: Ms, limits?: AlertParameters) {
    const { accounts, platform, settings, world } = this.services
    const alert = { ...makeAlert(world, settings, flight, event, now, limits) } as Record<string, string>
    const message = {
      messageId: `m-${Math.floor(now / 1000)}-${accounts.nextId()}`,
      notification: { title: alert.title!, body: alert.body! },
      data: alert,
    }
    for (const device of accounts.receive(account, alert)) platform.push(device, message)
  }
}

/** The events that a rule asks for; without a choice it asks for all. */
function eventsFor({ eventTypes, parameters }: AlertRule, { before, events, now }: Change) {
  const isWanted = (event: FlightEvent) => eventTypes.length === 0 || eventTypes.includes(event.type)
  const hasSquawk = (event: FlightEvent) =>
    event.type !== 'SQUAWK_CHANGED' ||
    !parameters.squawkCodes?.length ||
    parameters.squawkCodes.includes(event.squawk!)
  return [...events, ...limitsPassed(parameters, before, now)].filter(
    event => isWanted(event) && hasSquawk(event),
  )
}
