import type { AlertParameters } from '@/contract/alerts'
import type { Services } from '../services'
import { languageOf } from '../texts/language'
import type { Fid, Flight, Ms, World } from '../world/types'
import { type FlightEvent, makeAlert, noticeTitle, tellAlert } from './alertTexts'
import { emergencySquawks, eventsBetween, type FlightState, limitsPassed, stateOf } from './flightEvents'
import { RuleIndex } from './ruleIndex'
import type { Account, AlertRule } from './types'

const lookEvery = 5_000
const greatestStep = 600_000
const ahead = 3 * 3_600_000

/** What happened to one flight between two looks. */
interface Change {
  flight: Flight
  before: FlightState
  now: FlightState
  events: FlightEvent[]
}

interface Look {
  at: Ms
  /** The clock was moved: only what users wait for once is still told. */
  jumped: boolean
  /** Each user gets one alert for an event, however many rules ask for it. */
  sent: Set<string>
}

/** Looks every 5 seconds of the world's clock what happened to flights, and tells the users who asked for it. */
export class AlertWatch {
  private world?: World
  private lastLook = 0
  private states = new Map<Fid, FlightState>()
  private emergencies = new Map<Fid, number>()

  constructor(private readonly services: Services) {}

  /** Returns what ends the watch. */
  start() {
    const lookSafely = () => {
      try {
        this.look()
      } catch (problem) {
        // Nobody else catches what a timer throws: a full disk would end all servers.
        console.error(problem)
      }
    }
    const timer = setInterval(lookSafely, 1000).unref()
    return () => clearInterval(timer)
  }

  look() {
    const { world } = this.services
    const at = world.clock.now()
    if (world !== this.world) {
      this.world = world
      this.lastLook = 0
      this.states.clear()
      this.emergencies.clear()
    } else if (at >= this.lastLook && at - this.lastLook < lookEvery) return
    const look = { at, jumped: Math.abs(at - this.lastLook) > greatestStep, sent: new Set<string>() }
    this.lastLook = at
    this.checkRules(look)
    this.checkSquawks(look)
    if (look.sent.size > 0) this.services.accounts.save()
  }

  private checkRules(look: Look) {
    const { accounts, world } = this.services
    const index = new RuleIndex(accounts.all())
    const states = new Map<Fid, FlightState>()
    for (const flight of this.watchedFlights(look.at)) {
      const rules = flight.blocked ? [] : index.rulesFor(flight)
      if (rules.length === 0) continue
      const now = stateOf(world, flight, look.at)
      states.set(flight.fid, now)
      const before = this.states.get(flight.fid)
      if (!before) continue
      const change = { flight, before, now, events: eventsBetween(before, now) }
      for (const { account, rule } of rules) this.tell(account, rule, change, look)
    }
    this.states = states
  }

  /** In the air, about to leave, or on the way at the last look: after a jump it may have landed long ago. */
  private watchedFlights(at: Ms) {
    const { world } = this.services
    const unfinished = [...this.states]
      .filter(([, { phase }]) => phase !== 'landed' && phase !== 'canceled')
      .map(([fid]) => world.flight(fid))
      .filter(flight => flight !== undefined)
    return new Set([...world.live(at), ...world.flights({}, at, at + ahead), ...unfinished])
  }

  private tell(account: Account, rule: AlertRule, change: Change, look: Look) {
    const events = eventsFor(rule, change, look.jumped)
    for (const event of rule.singleUse ? events.slice(0, 1) : events)
      this.send(account, change.flight, event, look, rule.parameters)
    if (rule.singleUse && events.length > 0) account.rules = account.rules.filter(other => other !== rule)
  }

  /** New emergencies of the whole world, for those who subscribed to them. */
  private checkSquawks(look: Look) {
    const { accounts, world } = this.services
    const found = new Map<Fid, number>()
    for (const flight of world.live(look.at)) {
      const squawk = world.position(flight, look.at)?.squawk ?? 0
      if (flight.blocked || !emergencySquawks.includes(squawk)) continue
      found.set(flight.fid, squawk)
      if (look.jumped || this.emergencies.get(flight.fid) === squawk) continue
      for (const account of accounts.all())
        if (account.squawkAlerts) this.send(account, flight, { type: 'SQUAWK_CHANGED', squawk }, look)
    }
    this.emergencies = found
  }

  private send(account: Account, flight: Flight, event: FlightEvent, look: Look, limits?: AlertParameters) {
    const { accounts, platform, world } = this.services
    const name = `${account.uuid} ${flight.fid} ${event.type === 'UPDATED' ? event.limit : event.type}`
    if (look.sent.has(name)) return
    look.sent.add(name)
    const alert = makeAlert(flight, event, look.at, limits)
    const language = languageOf(account.locale)
    const data = tellAlert(world, alert, language)
    const message = {
      messageId: `m-${Math.floor(look.at / 1000)}-${accounts.nextId()}`,
      notification: { title: noticeTitle(data, alert, language), body: data.body },
      data,
    }
    accounts.receive(account, alert)
    for (const device of account.devices) platform.push(device, message)
  }
}

/** The events that a rule asks for; without a choice it asks for all. */
function eventsFor(
  { eventTypes, parameters, singleUse }: AlertRule,
  { before, events, now }: Change,
  jumped: boolean,
) {
  const wanted = [...events, ...limitsPassed(parameters, before, now)].filter(
    ({ type }) => eventTypes.length === 0 || eventTypes.includes(type),
  )
  if (jumped) return singleUse ? wanted.filter(({ type }) => type === 'LANDED') : []
  const codes = parameters.squawkCodes ?? []
  return wanted.filter(
    event => event.type !== 'SQUAWK_CHANGED' || !codes.length || codes.includes(event.squawk!),
  )
}
