/*
 * Describes the answers about flight lists, boards, airports, airlines, replays and runways. Lists
 * and boards are built from `FlightRow`; live boards use `BoardRow`, which changes a few of its
 * fields. Several fields come in more than one form, as a list or a record, or as data or a plain
 * word, so a reader has to tell the forms apart before using them.
 */
import type { Cc, FlightRow, StatusWord } from './flightRecords'

export interface FlightListAnswer {
  list: FlightRow[]
  hasMore: boolean
}

/**
 * A board can be extended in both directions, hence two flags where `FlightListAnswer` has one.
 */
export interface BoardAnswer {
  list: FlightRow[]
  hasLater: boolean
  hasEarlier: boolean
}

export interface AirportDetails {
  icao: string
  iata?: string
  name: string
  fullName: string
  country_code: Cc
  apttype: 'large_airport' | 'medium_airport' | 'small_airport'
  lat: number
  lon: number
  tz: number
  tzns?: string
  elevation: number
  temp?: number
  dewp?: number
  qnh?: number
  visib?: number
  wspd?: number
  /**
   * As in weather reports, VRB stands for a variable direction, so check for a number before
   * calculating with it.
   */
  wdir?: number | 'VRB'
  fltcat?: 'VFR' | 'MVFR' | 'IFR' | 'LIFR'
  cbase?: number
  iconweather?: string
  runways?: {
    takeoff: { runway: string; takeoffs_percent_last_3hours: number }[]
    landing: { runway: string; landings_percent_last_3hours: number }[]
  }
  nearest?: {
    icao: string
    iata?: string
    name: string
    fullName?: string
    country: Cc
    distance: number
  }[]
}

export interface AirportStatistics {
  airports: { icao: string; iata?: string; name: string; fullName?: string; country: Cc; count: number }[]
  flightsPerDay: Record<string, number>
}

export interface AirlineDetails {
  alic: string
  alia?: string
  alna: string
  movements: number
  /**
   * `Object.values` reads both forms, since it returns the elements of a list as well.
   */
  fleet?: AirlineAircraft[] | Record<string, AirlineAircraft>
}
export interface AirlineAircraft {
  acr: string
  acd: string
  act: string
  th1?: string
}
export interface AirlineStatistics {
  /**
   * The word 'mock' may stand in place of the data. `Object.keys` would then list its letters, so
   * test for a text first.
   */
  utilization: Record<string, { flights: number }> | 'mock'
  airports: { city: string; icao: string; iata: string; count: number }[] | 'mock'
}

export interface ReplayAnswer {
  flight: {
    fnia?: string
    cs?: string
    act?: string
    so?: string
    acr?: string
    alia?: string
    alt?: number
    hd?: number
    firstla?: number
    firstlo?: number
    lastla?: number
    lastlo?: number
    lastlalot?: number
    svd?: number
    aporgia?: string
    aporgic?: string
    aporgna?: string
    aporgla?: number
    aporglo?: number
    apdstia?: string
    apdstic?: string
    apdstna?: string
    apdstla?: number
    apdstlo?: number
  }
  /**
   * The labels exist only in the type. At run time the position alone tells the values apart:
   * index 2 is the height in feet, index 4 the speed in knots.
   */
  trails: Record<
    string,
    [lat: number, lon: number, feet: number, heading: number, knots: number, feetPerMinute: number]
  >
  fpla?: string
}

/**
 * The two fields are omitted before they are declared anew, because an intersection would demand
 * both types at once: `ground` could then hold no value. Note 'cancelled' here beside 'canceled'
 * in `StatusWord`; a comparison has to know both spellings.
 */
export type BoardRow = Omit<FlightRow, 'ground' | 'status'> & {
  status?: StatusWord | 'cancelled'
  ground?: 'true'
  on_runway?: string
}
export interface LiveBoardAnswer {
  dataFrom?: BoardRow[] | Record<string, BoardRow>
  dataTo?: BoardRow[] | Record<string, BoardRow>
}

export type RunwaysAnswer = {
  airport: string
  runway: string
  lat: number
  lon: number
  endLat: number
  endLon: number
  course: number
  course_real?: number
}[]
