/*
 * Answers which legs fit a query and which flights they make on given days. Lists of legs by
 * property are built on first use, and flights are made on demand and remembered by fid. Patches
 * are kept apart from the flights, so that a flight dropped from memory comes back with its patch.
 * A leg's number is also its place in `legs`, which is how a fid leads back to its leg.
 */
import { DayFlight } from './dayFlight'
import { LoopLeg } from './loops'
import { FlightLeg } from './rotation'
import type { AnyLeg } from './timetable'
import type { BoardOrder, Flight, FlightPatch, FlightQuery, Leg, Ms } from './types'

const minute = 60_000
const dayLength = 1440 * minute
/**
 * When this many flights are held, the whole memory is emptied. They are made again from seed,
 * leg, day and patch, but as new objects.
 */
const remembered = 15_000

/** Letter case, blanks and hyphens do not matter in numbers, callsigns and registrations. */
export const plainName = (name: string) => name.toUpperCase().replace(/[\s-]/g, '')

/** Finds legs by their properties and makes the flights of single days from them. */
export class FlightIndex {
  private legsBy = new Map<keyof FlightQuery, Map<string, AnyLeg[]>>()
  private flights = new Map<number, DayFlight>()
  private patches = new Map<number, FlightPatch & { at: Ms }>()
  /** Minutes of each leg's day between which it can be live, for a quick first look. */
  private earliest: Float64Array
  private latest: Float64Array

  constructor(
    private seed: number,
    private legs: (AnyLeg | undefined)[],
  ) {
    // Infinity as the start means never live; gaps in `legs` and legs of kind 'schedule' keep it.
    this.earliest = new Float64Array(legs.length).fill(Number.POSITIVE_INFINITY)
    this.latest = new Float64Array(legs.length)
    for (const leg of legs) if (leg) this.noteTimes(leg)
  }

  private noteTimes(leg: AnyLeg) {
    if (leg.kind === 'schedule') return
    // Ten minutes cover early flights: the usual delay goes down to -4 and an exchange of places
    // to -6.
    this.earliest[leg.number] = leg.departure - 10
    // Rolled delays are capped below `ground`, a fixed delay counts in full, and the 10 covers an
    // exchange of places.
    const late = leg instanceof FlightLeg ? Math.max(leg.stop.delay ?? 0, leg.stop.ground, 10) + 10 : 0
    this.latest[leg.number] = leg.departure + leg.duration + late
  }

  flight(fid: number): DayFlight | undefined {
    const day = Math.floor(fid / 1_000_000)
    // The remainder is the leg number, the quotient the day; a gap gives undefined.
    const leg = this.legs[fid % 1_000_000]
    return leg && this.flightOf(leg, day)
  }

  flightOf(leg: Leg, day: number): DayFlight {
    const fid = day * 1_000_000 + leg.number
    let flight = this.flights.get(fid)
    if (!flight) {
      flight = new DayFlight(this.seed, leg as AnyLeg, day, this.patches.get(fid))
      if (this.flights.size >= remembered) this.flights.clear()
      this.flights.set(fid, flight)
    }
    return flight
  }

  patch(fid: number, patch: FlightPatch, at: Ms) {
    // Later patches add to earlier ones: a value left undefined keeps the old one, while `at`
    // always moves to the newest time.
    this.patches.set(fid, { ...this.patches.get(fid), ...withoutMissing(patch), at })
    // Forces a new flight at the next question; an object handed out before keeps its old values.
    this.flights.delete(fid)
  }

  reset() {
    // Runs before the patches are cleared, since their keys tell which flights to forget.
    for (const fid of this.patches.keys()) this.flights.delete(fid)
    this.patches.clear()
  }

  /** Flights that can be live: yesterday's may still be in the air. */
  perhapsLive(at: Ms): DayFlight[] {
    const today = Math.floor(at / dayLength)
    const found: DayFlight[] = []
    for (const day of [today - 1, today, today + 1]) {
      // Minutes since that day's midnight, which may exceed 1440 or be negative. At 00:30
      // yesterday's count is 1470, so a leg that left at 1400 for 120 minutes is found.
      const now = (at - day * dayLength) / minute
      for (let number = 1; number < this.legs.length; number++)
        if (now >= this.earliest[number]! && now <= this.latest[number]!)
          found.push(this.flightOf(this.legs[number]!, day))
    }
    // A patch can move a flight far from its planned minutes, so patched flights are added
    // whatever the time; the caller checks them.
    for (const fid of this.patches.keys()) {
      const patched = this.flight(fid)
      if (patched && !found.includes(patched)) found.push(patched)
    }
    return found
  }

  /** Each property has an index of its own, made when it is first asked for. */
  private legsWith(property: keyof typeof codes, code: string) {
    let index = this.legsBy.get(property)
    if (!index) {
      index = new Map()
      // The Set lists a leg once per code, even if it starts and ends at the same airport.
      for (const leg of this.legs)
        for (const each of new Set(leg ? codes[property](leg) : [])) {
          const others = index.get(each)
          if (others) others.push(leg!)
          else index.set(each, [leg!])
        }
      this.legsBy.set(property, index)
    }
    // Only the code asked for is made plain here, so the functions in `codes` must return names
    // that are plain already.
    return index.get(plainName(code)) ?? []
  }

  legsOf({ class: category, ...by }: FlightQuery): AnyLeg[] {
    const lists = Object.entries(withoutMissing(by)).map(([property, code]) =>
      this.legsWith(property as keyof typeof codes, code),
    )
    // Starts from the shortest list to test the fewest legs. With no property given it walks
    // through `legs` itself, whose gaps `fits` leaves out.
    const [first = this.legs, ...others] = lists.sort((a, b) => a.length - b.length)
    const sets = others.map(list => new Set(list))
    const fits = (leg?: AnyLeg): leg is AnyLeg =>
      leg !== undefined && (!category || leg.class === category) && sets.every(set => set.has(leg))
    return first.filter(fits)
  }

  /** Flights whose ordering time lies between these times, ascending by it. */
  between(query: FlightQuery, from: Ms, to: Ms, order: BoardOrder): Flight[] {
    const found: { flight: DayFlight; time: number }[] = []
    const registration = query.registration && plainName(query.registration)
    for (const leg of this.legsOf(query)) {
      const after = orderingOffset(leg, order)
      // First day whose ordering time is not before `from`; `to` itself is excluded. For a leg at
      // minute 600 and a `from` at noon of day 3, this is day 4.
      const first = Math.ceil((from - after) / dayLength)
      for (let day = first; day * dayLength + after < to; day++) {
        // A rotation's legs are listed under each of its aircraft, so the day decides which one
        // really flies.
        if (registration && !fliesOn(leg, day, registration)) continue
        found.push({ flight: this.flightOf(leg, day), time: day * dayLength + after })
      }
    }
    return found.sort((a, b) => a.time - b.time).map(({ flight }) => flight)
  }

  previous({ leg, day }: DayFlight): DayFlight | undefined {
    if (!(leg instanceof FlightLeg)) return undefined
    // The leg before may belong to an earlier day; `days` tells how many to go back.
    const { leg: before, days } = leg.rotation.before(leg)
    return this.flightOf(before, day - days)
  }
}

/** Boards need an order without equal times: the leg number spreads flights of the same minute. */
const orderingOffset = (leg: AnyLeg, order: BoardOrder) =>
  (leg.departure + (order === 'arrival' ? leg.duration : 0)) * minute + (leg.number % 300) * 1000

/**
 * Legs without a rotation pass, because the list by registration has already matched their
 * aircraft.
 */
const fliesOn = (leg: AnyLeg, day: number, registration: string) =>
  !(leg instanceof FlightLeg) || plainName(leg.rotation.aircraftOn(leg, day).registration) === registration

const aircraftOf = (leg: AnyLeg) => {
  if (leg instanceof FlightLeg) return leg.rotation.aircraft
  return leg instanceof LoopLeg ? [leg.aircraft] : []
}

const known = (...names: (string | undefined)[]) => names.filter(name => name !== undefined)

/** What a leg is found by. */
const codes = {
  origin: (leg: AnyLeg) => known(leg.origin?.icao),
  destination: (leg: AnyLeg) => known(leg.destination?.icao),
  airport: (leg: AnyLeg) => known(leg.origin?.icao, leg.destination?.icao),
  airline: (leg: AnyLeg) => known(leg.airline?.icao),
  // Callsigns are made plain here, the flight numbers are taken as they are.
  number: ({ callsign, flightNumber }: AnyLeg) =>
    known(flightNumber?.iata, flightNumber?.icao, callsign && plainName(callsign)),
  registration: (leg: AnyLeg) => aircraftOf(leg).map(({ registration }) => plainName(registration)),
}

/**
 * An undefined value would overwrite an earlier patch when spread, and would make `plainName` fail
 * in a query.
 */
const withoutMissing = <T extends object>(record: T): T =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined)) as T
