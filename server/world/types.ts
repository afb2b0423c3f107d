import type { Clock } from './clock'
import type { Weather } from './weather'

/** Times are ms since 1970, angles degrees, altitudes feet, speeds knots, unless a comment says more. */
export type Fid = number
export type Ms = number

export interface Place {
  lat: number
  lon: number
}

export interface Airport extends Place {
  icao: string
  /** Missing when the airport has no IATA code. */
  iata?: string
  name: string
  city: string
  /** Code of the state, United States, Canada and Australia only: "NY". */
  state?: string
  /** "New York, NY", or the city. */
  fullName: string
  /** Two letters, lower case, as the app knows them. */
  country: string
  elevation: number
  size: 's' | 'm' | 'l'
  /** "Europe/Lisbon" */
  zone: string
  /** Three airports are missing from the popular list and are only found by their code. */
  unlisted?: true
  runways: RunwayEnd[]
}

/** One direction of a runway; `lat`, `lon` = its threshold. */
export interface RunwayEnd extends Place {
  /** "27L" */
  name: string
  /** True direction of take-off and landing, 1 to 360. */
  heading: number
  /** Feet. */
  length: number
  /** Name of the other direction. */
  opposite: string
}

export interface Airline {
  icao: string
  /** Missing when the airline has no IATA code. */
  iata?: string
  /** "0" for the one without a name. */
  name: string
  country: string
  /** ICAO code of the first base. */
  hub?: string
}

/** A airliner, B business jet, C cargo, G general aviation, H helicopter, M military, ? unknown. */
export type AircraftClass = 'A' | 'B' | 'C' | 'G' | 'H' | 'M' | '?'

export interface AircraftType {
  /** "A388" */
  code: string
  /** "Airbus A380-800" */
  name: string
  class: AircraftClass
  /** "first|business|premium|economy" */
  seats?: string
  wideBody: boolean
  cruiseSpeed: number
  cruiseAltitude: number
  engine: 'jet' | 'turboprop' | 'piston' | 'electric' | 'none'
  engines: number
}

export interface Aircraft {
  registration: string
  type: AircraftType
  /** "Airbus A320-214" */
  model: string
  /** Missing for private aircraft and ground vehicles. */
  airline?: Airline
  /** Class of this aircraft: a freighter differs from its type. */
  class: AircraftClass
  /** Country of registration. */
  country: string
  /** Six hexadecimal digits, unique. */
  modeS: string
  serial: string
  /** "2009-11-03" */
  firstFlight: string
  blocked: boolean
  photos: AircraftPhoto[]
  /** First, business, premium and economy class: "0|12|0|162"; missing where nobody travels. */
  seats?: string
  /** Has a seat map page. */
  seatMap: boolean
}

export interface AircraftPhoto {
  /** Path on the content host below /photo/: "a320/cs-tnx-1.jpg". */
  file: string
  /** "Mara Lind"; "" = no credit. */
  holder: string
  /** Path of the holder's page on the content host: "/credits/mara-lind". */
  page: string
}

export interface FlightNumber {
  /** "TP1356" */
  iata: string
  /** "TAP1356" */
  icao: string
}

/** Kinds of flights of which one is always in the air, for tests and screens that need them. */
export const caseNames = [
  'emergency',
  'diverted',
  'delayed',
  'satellite',
  'estimated',
  'blocked',
  'private',
  'no-number',
  'no-destination',
  'flight-plan',
  'no-plan',
  'antimeridian',
  'northbound',
  'photos',
  'landing',
  'helicopter',
  'balloon',
  'glider',
  'vehicle',
  'military',
  'cargo',
  'business',
  'hfdl',
  'tracked',
] as const
export type CaseName = (typeof caseNames)[number]

/** A connection that is flown once a day at the same time. */
export interface Leg {
  /** 1 to 999999; flight id = day number x 1,000,000 + this. */
  number: number
  flightNumber?: FlightNumber
  callsign?: string
  /** Missing for private operators. */
  airline?: Airline
  origin?: Airport
  destination?: Airport
  /** `schedule`: known from the timetable only, without an aircraft; `local`: flies loops; `vehicle`: drives them. */
  kind: 'flight' | 'schedule' | 'local' | 'vehicle'
  class: AircraftClass
  case?: CaseName
  /** Minutes after 00:00 UTC. */
  departure: number
  /** Scheduled arrival minus scheduled departure in minutes. */
  duration: number
  /** Length of the whole way in km. */
  distance: number
  departureGate?: string
  departureTerminal?: string
  arrivalGate?: string
  arrivalTerminal?: string
}

/** One day's flight of a leg. What it holds is true for good; what is known of it at a time, `World` tells. */
export interface Flight {
  fid: Fid
  leg: Leg
  /** Missing for `schedule` flights. */
  aircraft?: Aircraft
  /** Airport where it lands instead of `leg.destination`. */
  diversion?: Airport
  canceled: boolean
  blocked: boolean
  scheduled: { departure: Ms; arrival: Ms }
  /** What really happens, the future included: off the gate, take-off, landing, at the gate. */
  real: { departure: Ms; takeOff: Ms; landing: Ms; arrival: Ms }
}

export const phases = ['scheduled', 'taxi-out', 'airborne', 'taxi-in', 'landed', 'canceled'] as const
export type Phase = (typeof phases)[number]

/** What is known of a flight at one moment; everything else is missing. */
export interface FlightTimes {
  scheduledDeparture: Ms
  scheduledArrival: Ms
  /** From 24 hours before the scheduled departure on. */
  estimatedDeparture?: Ms
  estimatedArrival?: Ms
  departure?: Ms
  takeOff?: Ms
  arrival?: Ms
  /** Seconds, only when late. */
  departureDelay?: number
  arrivalDelay?: number
}

/** The last report of an aircraft. */
export interface Position extends Place {
  /** Time of the report. */
  at: Ms
  altitude: number
  speed: number
  /** 1 to 360 */
  heading: number
  /** Feet per minute. */
  climb: number
  onGround: boolean
  /** "27R" while it rolls on a runway. */
  runway?: string
  /** Upper-case name of the position source: "ADSB". */
  source: string
  /** The last real source when `source` is "ESTI". */
  realSource?: string
  /** Percent of the way, 0 to 100; missing without a destination. */
  progress?: number
  /** Kilometres to the destination. */
  remaining?: number
  squawk: number
}

export interface TrackPoint extends Place {
  at: Ms
  altitude: number
  speed: number
  heading: number
  climb: number
  source: string
}

/** Information region of the airspace: "Lisboa FIR", "LPPC". */
export interface AirspaceRegion extends Place {
  code: string
  name: string
}

export interface Receiver extends Place {
  /** "EXT-0042" */
  serial: string
  airport: Airport
  city: string
  country: string
  countryName: string
  /** Missing = not known. */
  online?: boolean
  /** Nautical miles. */
  range: { max: number; average: number }
  /** Frequency band of the air traffic radio that it streams: "Lisbon Approach". */
  radio?: string
}

/** Flights by one or several of these; codes in ICAO form. */
export interface FlightQuery {
  /** Origin, destination or either end. */
  origin?: string
  destination?: string
  airport?: string
  airline?: string
  /** IATA or ICAO number or callsign. */
  number?: string
  registration?: string
  class?: AircraftClass
}

/** Time by which boards are ordered, unique enough for paging: scheduled second + leg number mod 300. */
export type BoardOrder = 'departure' | 'arrival'

export interface World {
  seed: number
  clock: Clock
  weather: Weather

  // Reference data
  airports: Airport[]
  airlines: Airline[]
  aircraftTypes: AircraftType[]
  aircraft: Aircraft[]
  receivers: Receiver[]
  /** By IATA or ICAO code in any letter case. */
  airport(code: string): Airport | undefined
  airline(code: string): Airline | undefined
  aircraftType(code: string): AircraftType | undefined
  /** By registration; letter case and hyphens do not matter. */
  aircraftOf(registration: string): Aircraft | undefined
  receiver(serial: string): Receiver | undefined
  /** English name as the app knows it. */
  countryName(code: string): string
  nearestAirports(place: Place, count: number): { airport: Airport; meters: number }[]
  nearestRegion(place: Place): AirspaceRegion

  // Flights
  /** Any flight of the last 365 and the next 3 days. */
  flight(fid: Fid): Flight | undefined
  /** From leaving the gate to 3 minutes after reaching the next one. */
  live(at: Ms): Flight[]
  isLive(flight: Flight, at: Ms): boolean
  /** Legs that match, each flown once a day: for counts over long periods. */
  legs(query: FlightQuery): Leg[]
  /** Flights with `from` <= ordering time < `to`, ascending by it. */
  flights(query: FlightQuery, from: Ms, to: Ms, order?: BoardOrder): Flight[]
  /** Live flight, else the next one within 24 hours, else the last one. */
  currentFlight(query: FlightQuery, at: Ms): Flight | undefined
  /** The flight that the same aircraft made before this one. */
  previousFlight(flight: Flight): Flight | undefined
  /** Seconds since 1970: scheduled time + leg number mod 300. */
  orderingTime(flight: Flight, order: BoardOrder): number

  // A flight at a moment
  phase(flight: Flight, at: Ms): Phase
  times(flight: Flight, at: Ms): FlightTimes
  /** Last report up to `at`; missing before the flight leaves its gate. */
  position(flight: Flight, at: Ms): Position | undefined
  /** From take-off to the last report up to `at`, one point every `step` ms (default a minute), oldest first. */
  track(flight: Flight, at: Ms, step?: Ms): TrackPoint[]
  /** Filed way from origin to destination, 8 to 15 points; every second flight has one. */
  plan(flight: Flight): Place[] | undefined
  /** Names of the way for air traffic control: "INBOM UN741 TUPEM". */
  routeText(flight: Flight): string | undefined
  /** Receiver that hears the aircraft best; missing = its position is estimated. */
  receiverOf(position: Position): Receiver | undefined
  hears(receiver: Receiver, position: Position): boolean
  /** Live flights by number of viewers, most first. */
  mostTracked(at: Ms, count: number): { flight: Flight; viewers: number }[]
  /** Runways in use with their share of the movements in percent, by the wind of the last 3 hours. */
  runwayUse(airport: Airport, at: Ms): { takeOff: RunwayShare[]; landing: RunwayShare[] }
  /** Live flights of a named case, airborne ones first. */
  flightsOfCase(name: CaseName, at: Ms): Flight[]

  // For tests
  patch(fid: Fid, patch: FlightPatch): void
  /** Takes back all patches. */
  reset(): void
}

/** What a test changes about a flight; each field overrides what the schedule gives. */
export interface FlightPatch {
  squawk?: number
  /** ICAO code of the diversion airport. */
  diverted?: string
  delayMinutes?: number
  blocked?: boolean
  source?: string
  /** Missing from all live answers. */
  hidden?: boolean
  position?: [lat: number, lon: number]
  heading?: number
  altitude?: number
  speed?: number
  phase?: Phase
}

export interface RunwayShare {
  runway: string
  percent: number
}
