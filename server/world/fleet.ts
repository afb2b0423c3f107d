/*
 * Describes single aircraft. An entry supplies what must be fixed, such as type, airline and
 * class; model, serial, first flight, seats and photos are worked out when they are read. Their
 * variety comes from hashing the registration with the name of the detail, so they need no storage
 * and repeat on each read. The tables above the class set the limits of these draws.
 */
import { share } from './hash'
import type { Aircraft, AircraftClass, AircraftPhoto, AircraftType, Airline } from './types'

/** Makers' numbers of the variants that fly most. */
const variants: Record<string, string[]> = {
  A19N: ['Airbus A319-153N'],
  A20N: ['Airbus A320-251N', 'Airbus A320-271N'],
  A21N: ['Airbus A321-251NX', 'Airbus A321-271N'],
  A319: ['Airbus A319-111', 'Airbus A319-132'],
  A320: ['Airbus A320-214', 'Airbus A320-232'],
  A321: ['Airbus A321-211', 'Airbus A321-231'],
  A332: ['Airbus A330-243'],
  A333: ['Airbus A330-343'],
  A339: ['Airbus A330-941'],
  A359: ['Airbus A350-941'],
  A35K: ['Airbus A350-1041'],
  A388: ['Airbus A380-841', 'Airbus A380-861'],
  B738: ['Boeing 737-8AS', 'Boeing 737-86N', 'Boeing 737-823'],
  B77W: ['Boeing 777-300ER'],
  B789: ['Boeing 787-9 Dreamliner'],
}

/** First year of the types that are younger than this century's fleets. */
const firstYears: Record<string, number> = {
  A19N: 2022,
  A20N: 2016,
  A21N: 2017,
  A339: 2018,
  A359: 2014,
  A35K: 2018,
  A388: 2007,
  B38M: 2017,
  B39M: 2018,
  B748: 2011,
  B779: 2023,
  B788: 2011,
  B789: 2014,
  B78X: 2018,
  BCS3: 2016,
  GLF6: 2012,
}

/**
 * The blank before the closing quote of the first line matters: without it two codes would merge
 * into one and neither would match.
 */
const economyOnly = (
  'AAY ABY AIQ AXB AXM APJ CEB CQH CTV EWG EXS EZY FFT HKE IGO JJA JST KNE LNI LOG NKS NOZ PGT RYR SFR SKY SWA SXS ' +
  'TOM TRA TVF TWB VIV VJC VLG VOI WIF WZZ'
).split(' ')

/**
 * Holders are drawn by position in this list, so adding, removing or moving a name changes the
 * holders of existing photos.
 */
const photographers = [
  'Mara Lind',
  'Tom Reed',
  'Yuki Arai',
  'Inês Faria',
  'Pavel Dorn',
  'Lucía Vidal',
  'Owen Pryce',
  'Hanna Weiss',
]

export interface AircraftEntry {
  registration: string
  modeS: string
  type: AircraftType
  country: string
  airline?: Airline
  class?: AircraftClass
  blocked?: boolean
  /** Number of photos, when it matters. */
  photos?: number
}

/** Details that few ask for come from the registration when they are read. */
export class FleetAircraft implements Aircraft {
  readonly registration: string
  readonly modeS: string
  readonly type: AircraftType
  readonly country: string
  readonly airline?: Airline
  readonly class: AircraftClass
  readonly blocked: boolean
  /**
   * Undefined means that the number is drawn; 0 is kept and means no photos.
   */
  private photoCount?: number

  constructor(entry: AircraftEntry) {
    this.registration = entry.registration
    this.modeS = entry.modeS
    this.type = entry.type
    this.country = entry.country
    this.airline = entry.airline
    this.class = entry.class ?? entry.type.class
    this.blocked = entry.blocked ?? false
    this.photoCount = entry.photos
  }

  /**
   * Each detail passes its own name, so that the details of one aircraft do not move together.
   * Renaming one changes its value for the whole fleet.
   */
  private roll(name: string) {
    return share(name, this.registration)
  }

  get model() {
    // Types without listed variants use their plain name. A roll of 0.5 among three variants gives
    // index 1.
    const models = variants[this.type.code] ?? [this.type.name]
    return models[Math.floor(this.roll('model') * models.length)]!
  }

  get serial() {
    return String(1000 + Math.floor(this.roll('serial') * 64_000))
  }

  get firstFlight() {
    // Types without an entry start in 2001. Months count from 0, so the range runs from 15 January
    // of the first year to 1 June 2024.
    const first = Date.UTC(firstYears[this.type.code] ?? 2001, 0, 15)
    const last = Date.UTC(2024, 5, 1)
    return new Date(first + this.roll('first flight') * (last - first)).toISOString().slice(0, 10)
  }

  get seats() {
    const { seats } = this.type
    if (!seats || !economyOnly.includes(this.airline?.icao ?? '')) return seats
    // The four parts are first, business, premium and economy. Bigger seats turn into more economy
    // ones: "0|20|30|150" becomes 150 + 36 + 30, so "0|0|0|216".
    const [first, business, premium, economy] = seats.split('|').map(Number) as [
      number,
      number,
      number,
      number,
    ]
    return `0|0|0|${economy + Math.round(premium * 1.2 + (first + business) * 1.5)}`
  }

  get seatMap() {
    return this.seats !== undefined && this.class === 'A' && this.roll('seat map') < 0.8
  }

  get photos(): AircraftPhoto[] {
    // One photo is twice as likely as none, two or three, because 1 stands in the list twice.
    const count = this.photoCount ?? [0, 1, 1, 2, 3][Math.floor(this.roll('photos') * 5)]!
    const name = `${this.type.code}/${this.registration}`.toLowerCase()
    return Array.from({ length: count }, (_, index) => {
      const holder = photographers[Math.floor(this.roll(`holder ${index}`) * photographers.length)]!
      // NFD splits an accented letter into letter and mark, so the next step drops just the mark:
      // "José Ruiz" becomes "jose-ruiz". Without it the whole letter would go.
      const page = holder
        .normalize('NFD')
        .replace(/[^a-zA-Z ]/g, '')
        .toLowerCase()
        .replaceAll(' ', '-')
      // The third photo has an empty holder but still links to a page.
      return { file: `${name}-${index + 1}.jpg`, holder: index === 2 ? '' : holder, page: `/credits/${page}` }
    })
  }
}
