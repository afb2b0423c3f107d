import { type AircraftEntry, FleetAircraft } from './fleet'
import { LoopLeg } from './loops'
import { Registrar } from './registers'
import { FlightLeg, Rotation, type RotationPlan } from './rotation'
import { ScheduleLeg } from './scheduleLeg'

export type AnyLeg = FlightLeg | LoopLeg | ScheduleLeg

type AircraftWish = Omit<AircraftEntry, 'registration' | 'modeS' | 'country'> & {
  registration?: string
  country?: string
}

/** Collects aircraft and their rounds; the numbers of legs and flights follow from the order of the calls. */
export class Timetable {
  /** By leg number; some places are empty. */
  readonly legs: (AnyLeg | undefined)[] = [undefined]
  readonly aircraft: FleetAircraft[] = []
  private registrar: Registrar
  private flightNumbers = new Map<string, number>()

  constructor(seed: number, reservedRegistrations: string[]) {
    this.registrar = new Registrar(seed, reservedRegistrations)
  }

  addAircraft(wish: AircraftWish) {
    const country = wish.country ?? wish.airline?.country ?? 'us'
    const register = this.registrar.register(country, wish.registration)
    const aircraft = new FleetAircraft({ ...wish, country, ...register })
    this.aircraft.push(aircraft)
    return aircraft
  }

  addRotation(plan: RotationPlan) {
    const flightNumber = plan.flightNumber ?? this.takeFlightNumbers(plan)
    const rotation = new Rotation({ ...plan, flightNumber }, this.legs.length)
    this.legs.push(...rotation.legs)
  }

  addLoop(aircraft: FleetAircraft, loop: ConstructorParameters<typeof LoopLeg>[2]) {
    this.legs.push(new LoopLeg(this.legs.length, aircraft, loop))
  }

  /** Some flights are only known from the timetables of the airlines. */
  addScheduleLegs() {
    const models = this.legs.filter(leg => leg instanceof FlightLeg && leg.airline)
    for (let index = 0; index < models.length; index += 20)
      this.legs.push(new ScheduleLeg(this.legs.length, models[index] as FlightLeg))
  }

  /** The next leg gets an even or an odd number. */
  alignLegs(remainder: 0 | 1) {
    if (this.legs.length % 2 !== remainder) this.legs.push(undefined)
  }

  /** Outward flights have even numbers, the way back has the next one. */
  private takeFlightNumbers({ airline, stops }: RotationPlan) {
    const name = airline?.icao ?? ''
    const first = this.flightNumbers.get(name) ?? 100
    this.flightNumbers.set(name, first + stops.length + (stops.length % 2))
    return first
  }
}
