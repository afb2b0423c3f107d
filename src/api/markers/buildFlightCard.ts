/*
 * Writes the texts and values that a flight card shows, from the raw record of a flight and the
 * units the user has chosen. Small helpers each format one reading or pick one title, makeDetails
 * gathers their results into one flat object, and the search shortcuts are then derived from that
 * object, so they carry the same names and codes as the card. The functions keep no state and
 * leave the record as it is. A blocked flight has its number, registration and airline replaced
 * before anything else can read them.
 */
import type { FlightAnswer, ServerFlight } from '@/api/parsers/serverFlight'
import { isStation } from '@/api/parsers/station'
import type { FlightInfo } from '@/contract/flightInfo'
import type { LiveBoardRow } from '@/contract/flightLists'
import { geoUnits } from '@/format/geoUnits'
import type { Units } from '@/format/unitChoice'
import { capitalize } from '@/i18n/capitalize'
import { t } from '@/i18n/i18n'
import { inCapitals } from '@/i18n/inCapitals'
import { withColon } from '@/i18n/withColon'
import { searchShortcuts } from './searchShortcuts'

/** Any flight, with the keys that only some of the answers have. */
type AnyFlight = ServerFlight &
  Pick<FlightAnswer, 'vs' | 'pr' | 'depa' | 'arra' | 'delayed' | 'fir' | 'estiso' | 'acffdate'> &
  Pick<FlightInfo & LiveBoardRow, 'csalic' | 'on_runway' | 'accn' | 'dooperation'>

/**
 * Each unit may be absent. The helpers then fall back to metres, km/h and kilometres, and the
 * designator to IATA.
 */
type CardUnits = Partial<Pick<Units, 'designator' | 'altitude' | 'speed' | 'distance'>>

/**
 * An altitude of 0 gives "-" just like a missing one. With metres chosen, 100 feet is written as
 * "30 m".
 */
function altitudeText({ alt }: AnyFlight, unit?: Units['altitude']) {
  if (!alt) return '-'
  return unit === 'ft' ? `${alt} ft` : `${geoUnits.feetToMeters(alt)} m`
}

/**
 * Knots are the unit of the record, so only the other two choices are converted. A speed of 0
 * shows as "-".
 */
function speedText({ gs }: AnyFlight, unit?: Units['speed']) {
  if (!gs) return '-'
  if (unit === 'kts') return `${gs} kts`
  return unit === 'mph' ? `${geoUnits.knotsToMph(gs)} mph` : `${geoUnits.knotsToKmh(gs)} km/h`
}

/**
 * The record counts feet per minute, while the metric text is per second, hence the division by
 * 60: -600 ft/min is -10 ft/s, written as "-3 m/s". It follows the altitude unit, as there is no
 * separate choice for it.
 */
function verticalSpeedText({ vs, ground }: AnyFlight, unit?: Units['altitude']) {
  if (!vs || ground) return '-'
  return unit === 'ft' ? `${vs} ft/min` : `${geoUnits.feetToMeters(vs / 60)} m/s`
}

/**
 * Empty rather than "-" when unknown, because flightLength drops empty parts from its line. The
 * record holds kilometres: 1000 becomes "540 NM".
 */
function distanceText({ distance }: AnyFlight, unit?: Units['distance']) {
  if (!distance) return ''
  if (unit === 'NM') return `${geoUnits.round(geoUnits.kmToNauticalMiles(distance))} NM`
  return unit === 'mi' ? `${geoUnits.round(geoUnits.kmToMiles(distance))} mi` : `${distance} km`
}

/**
 * With fnia "TP1" and cs "TAP1", the IATA choice puts TP1 first and TAP1 second, and the other
 * choice swaps them.
 */
function flightNumbers({ fnia, fnic, cs }: AnyFlight, isIata: boolean) {
  return isIata
    ? { mainFN: fnia || cs || fnic || fnia, secondaryFN: cs || fnic }
    : { mainFN: cs || fnic || fnia, secondaryFN: fnia }
}

/**
 * The prefix selects the fields of one end of the flight, so the same code serves origin (aporg)
 * and destination (apdst).
 */
function airport(flight: AnyFlight, prefix: 'aporg' | 'apdst', isIata: boolean) {
  const icao = flight[`${prefix}ic`]
  const iata = flight[`${prefix}ia`]
  return {
    code: isIata ? iata || icao : icao,
    code_secondary: isIata ? icao || iata : iata,
    city: flight[`${prefix}ci`],
    timezone: flight[`${prefix}tzns`],
    tzname: flight[`${prefix}tznl`],
    offset: flight[`${prefix}tz`],
  }
}

/**
 * The order of the checks matters: a record may hold several of these times, and the one that says
 * most about the real departure has to win. With only tkot "10:39" the title is "Actual
 * Departure".
 */
function departureTitle({ depa, tkot, depe }: AnyFlight) {
  if (depa) return t('departed')
  if (tkot) return t('actualDeparture')
  return t(depe ? 'estimatedDeparture' : 'scheduled')
}

function arrivalTitle({ arra, lngt, arre }: AnyFlight) {
  if (arra) return t('arrived')
  if (lngt) return t('actualArrival')
  return t(arre ? 'estimatedArrival' : 'scheduled')
}

/**
 * The empty text stands for "no place to show", so a caller can test the result directly.
 */
function stationLocation(flight: AnyFlight) {
  if (!isStation(flight)) return ''
  const { st, stconla, stconlo, stco, stci } = flight
  return { map: { sn: st, lat: stconla, lng: stconlo, country: stco, city: stci } }
}

/** Duration and distance of the whole flight; only for flights that have one of them. */
function flightLength(
  flight: AnyFlight,
  unit?: Units['distance'],
): { flightTime?: string; duration?: string; distance?: string } {
  const { duration } = flight
  // The empty object adds no keys when makeDetails spreads it, so flightTime is then absent rather
  // than empty.
  if (!duration && !flight.distance) return {}
  const distance = distanceText(flight, unit)
  // An unknown part is filtered out before joining, so the dash appears only between two known
  // parts, as in "Duration: 2h 5m - Distance: 540 NM".
  const labelled = [
    duration && `${withColon(capitalize(t('duration')))} ${duration}`,
    distance && `${withColon(capitalize(t('distance')))} ${distance}`,
  ]
  return { flightTime: labelled.filter(Boolean).join(' - '), duration, distance }
}

/**
 * A squawk is padded to four digits, so 7 reads "0007".
 */
function makeDetails(flight: AnyFlight, units: CardUnits) {
  const isIata = (units.designator ?? 'iata') === 'iata'
  // This one flag guards number, registration, country and airline. A new field that identifies
  // the flight or its operator needs the same check here.
  const blocked = !!flight.bl
  const blockedText = inCapitals(t('blocked'))
  const numbers = blocked ? { mainFN: blockedText, secondaryFN: '' } : flightNumbers(flight, isIata)
  const { departureRelative, arrivalRelative } = flight
  return {
    la: flight.la,
    lo: flight.lo,
    bl: flight.bl,
    fid: flight.fid,
    ...numbers,
    acr: blocked ? blockedText : flight.acr,
    accountry: blocked ? '' : (flight.accountry?.toLowerCase() ?? ''),
    alic: blocked ? '' : flight.alic,
    alia: blocked ? '' : flight.alia,
    csalic: blocked ? '' : flight.csalic,
    alna: blocked ? '' : flight.alna,
    progress: flight.pr,
    sq: flight.sq ? String(flight.sq).padStart(4, '0') : '',
    act: flight.act,
    acd: flight.acd,
    phs: flight.phs,
    alt: altitudeText(flight, units.altitude),
    gsKts: flight.gs,
    gs: speedText(flight, units.speed),
    vs: verticalSpeedText(flight, units.altitude),
    hd: flight.hd,
    ms: flight.ms,
    so: flight.so,
    estiso: flight.estiso,
    st: flight.st,
    acff: flight.acff,
    acffdate: flight.acffdate,
    accn: flight.accn,
    status: flight.status,
    dooperation: flight.dooperation,
    seatmaps: flight.seatmaps,
    on_runway: flight.on_runway,
    ground: flight.ground,
    route: flight.route,
    fir: flight.fir || '-',
    departure: {
      title: departureTitle(flight),
      date: departureRelative,
      relative: departureRelative,
      actual: flight.depa,
      takeOff: flight.tkot,
      estimated: flight.depe,
      scheduled: flight.deps,
      airport: airport(flight, 'aporg', isIata),
      gate: flight.depgate,
      terminal: flight.depterm,
    },
    arrival: {
      title: arrivalTitle(flight),
      delay: flight.delayed,
      date: arrivalRelative,
      relative: arrivalRelative,
      actual: flight.arra,
      landing: flight.lngt,
      estimated: flight.arre,
      scheduled: flight.arrs,
      airport: airport(flight, 'apdst', isIata),
      gate: flight.arrgate,
      terminal: flight.arrterm,
    },
    ...flightLength(flight, units.distance),
    scheduleDeparture: '',
    scheduleArrival: '',
    actualDeparture: '',
    estArrival: '',
    stationLocation: stationLocation(flight),
  }
}
/**
 * Derived from the function, so a field added above reaches searchShortcuts without a second
 * declaration. That file imports only the type, which leaves no import cycle at run time.
 */
export type FlightDetails = ReturnType<typeof makeDetails>

/** What the flight card and the rows of live lists show of a flight, in the user's units. */
export function buildFlightCard(flight: AnyFlight, units: CardUnits) {
  // The details come first, since the shortcuts read their number, registration and airport codes.
  const flightDetails = makeDetails(flight, units)
  return { flightDetails, options: searchShortcuts(flight, flightDetails) }
}
