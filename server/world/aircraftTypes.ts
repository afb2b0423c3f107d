/*
 * Keeps a fixed table of aircraft and turns it, once at load, into the records that the rest of
 * the program works with. Each compact row is unpacked into an AircraftType, and two maps keyed by
 * the type code serve the lookups. The range stays out of the record and is reached only through
 * rangeOf, which goes back to the same rows. Records and ranges are shared by all callers, so
 * whoever changes one changes it for everybody.
 */
import type { AircraftClass, AircraftType } from './types'

/**
 * Rows are read by position, both in the destructuring below and as row[0] and row[7] for the
 * ranges, so a new column in the middle means changing both places. Seats are written as four
 * numbers: '14|76|0|427' is 14 first, 76 business, no premium and 427 economy seats.
 */
type Row = [
  code: string,
  name: string,
  category: AircraftClass,
  /** First, business, premium and economy class. */
  seats: string,
  cruiseSpeed: number,
  cruiseAltitude: number,
  /** Number of engines and their kind: J jet, T turboprop, P piston, - none. */
  engines: string,
  /** Shortest and longest way in nautical miles that it plausibly flies in service. */
  range: [number, number],
  wideBody?: 1,
]

/**
 * Codes must be unique, since of two equal ones the maps keep the later, and in capitals, since
 * aircraftType looks for the code in capitals. The order here is also the order of aircraftTypes.
 */
const rows: Row[] = [
  ['A19N', 'Airbus A319neo', 'A', '0|12|0|128', 450, 38000, '2J', [150, 2200]],
  ['A20N', 'Airbus A320neo', 'A', '0|12|0|162', 450, 37000, '2J', [150, 2300]],
  ['A21N', 'Airbus A321neo', 'A', '0|16|0|180', 452, 36000, '2J', [250, 3200]],
  ['A319', 'Airbus A319', 'A', '0|12|0|126', 447, 37000, '2J', [130, 1900]],
  ['A320', 'Airbus A320', 'A', '0|24|0|150', 450, 35000, '2J', [130, 2100]],
  ['A321', 'Airbus A321', 'A', '0|20|0|180', 450, 35000, '2J', [200, 2300]],
  ['A332', 'Airbus A330-200', 'A', '0|24|0|248', 468, 39000, '2J', [1100, 6000], 1],
  ['A333', 'Airbus A330-300', 'A', '0|30|0|270', 468, 38000, '2J', [700, 5000], 1],
  ['A339', 'Airbus A330-900', 'A', '0|34|0|264', 472, 39000, '2J', [1500, 6500], 1],
  ['A343', 'Airbus A340-300', 'A', '0|30|28|221', 468, 37000, '4J', [2500, 6300], 1],
  ['A359', 'Airbus A350-900', 'A', '0|48|21|224', 488, 40000, '2J', [2300, 7800], 1],
  ['A35K', 'Airbus A350-1000', 'A', '0|56|56|219', 488, 40000, '2J', [2800, 7800], 1],
  ['A388', 'Airbus A380-800', 'A', '14|76|0|427', 490, 40000, '4J', [2600, 7600], 1],
  ['A124', 'Antonov An-124 Ruslan', 'C', '', 430, 32000, '4J', [900, 3500], 1],
  ['AN26', 'Antonov An-26', 'C', '', 235, 20000, '2T', [100, 900]],
  ['AT45', 'ATR 42-500', 'A', '0|0|0|48', 270, 19000, '2T', [70, 450]],
  ['AT76', 'ATR 72-600', 'A', '0|0|0|70', 275, 20000, '2T', [70, 520]],
  ['B38M', 'Boeing 737 MAX 8', 'A', '0|16|0|156', 453, 37000, '2J', [180, 2500]],
  ['B39M', 'Boeing 737 MAX 9', 'A', '0|20|48|111', 453, 36000, '2J', [250, 2500]],
  ['B712', 'Boeing 717-200', 'A', '0|12|20|78', 438, 34000, '2J', [100, 1100]],
  ['B737', 'Boeing 737-700', 'A', '0|0|0|143', 450, 39000, '2J', [130, 2000]],
  ['B738', 'Boeing 737-800', 'A', '0|16|0|156', 452, 37000, '2J', [150, 2300]],
  ['B739', 'Boeing 737-900ER', 'A', '0|20|21|138', 452, 36000, '2J', [200, 2400]],
  ['B744', 'Boeing 747-400', 'A', '0|46|0|325', 490, 36000, '4J', [2000, 6500], 1],
  ['B748', 'Boeing 747-8', 'A', '8|80|32|244', 492, 37000, '4J', [2500, 7000], 1],
  ['B752', 'Boeing 757-200', 'A', '0|16|0|160', 460, 37000, '2J', [500, 3400]],
  ['B763', 'Boeing 767-300ER', 'A', '0|36|0|175', 462, 37000, '2J', [900, 5000], 1],
  ['B772', 'Boeing 777-200ER', 'A', '0|50|24|202', 484, 38000, '2J', [2200, 7000], 1],
  ['B77L', 'Boeing 777F', 'C', '', 484, 36000, '2J', [1500, 5000], 1],
  ['B77W', 'Boeing 777-300ER', 'A', '8|42|24|276', 486, 37000, '2J', [2300, 7300], 1],
  ['B779', 'Boeing 777-9', 'A', '8|46|24|310', 488, 39000, '2J', [2600, 7200], 1],
  ['B788', 'Boeing 787-8', 'A', '0|30|21|191', 485, 40000, '2J', [1800, 7000], 1],
  ['B789', 'Boeing 787-9', 'A', '0|30|28|232', 487, 40000, '2J', [2300, 7500], 1],
  ['B78X', 'Boeing 787-10', 'A', '0|44|21|253', 487, 39000, '2J', [2000, 6000], 1],
  ['BCS3', 'Airbus A220-300', 'A', '0|12|0|118', 448, 38000, '2J', [130, 2200]],
  ['CRJ9', 'Bombardier CRJ900', 'A', '0|12|0|64', 440, 36000, '2J', [120, 1000]],
  ['DH8D', 'De Havilland Dash 8-400', 'A', '0|0|0|76', 350, 24000, '2T', [80, 550]],
  ['E190', 'Embraer 190', 'A', '0|8|0|92', 445, 37000, '2J', [130, 1500]],
  ['E195', 'Embraer 195', 'A', '0|12|0|108', 445, 37000, '2J', [130, 1500]],
  ['E75L', 'Embraer 175', 'A', '0|12|16|48', 440, 36000, '2J', [120, 1300]],
  ['MD11', 'McDonnell Douglas MD-11F', 'C', '', 484, 34000, '3J', [1200, 5000], 1],
  ['SU95', 'Sukhoi Superjet 100', 'A', '0|12|0|75', 440, 36000, '2J', [200, 1500]],
  ['C17', 'Boeing C-17 Globemaster III', 'M', '', 440, 32000, '4J', [800, 4000], 1],
  ['A400', 'Airbus A400M Atlas', 'M', '', 375, 27000, '4T', [200, 2500]],
  ['C30J', 'Lockheed C-130J Hercules', 'M', '', 340, 26000, '4T', [200, 1800]],
  ['C56X', 'Cessna Citation Excel', 'B', '0|8|0|0', 420, 41000, '2J', [150, 1400]],
  ['E55P', 'Embraer Phenom 300', 'B', '0|7|0|0', 430, 42000, '2J', [150, 1600]],
  ['GLEX', 'Bombardier Global Express', 'B', '0|13|0|0', 480, 45000, '2J', [800, 5500]],
  ['GLF6', 'Gulfstream G650', 'B', '0|14|0|0', 488, 45000, '2J', [800, 6000]],
  ['PC12', 'Pilatus PC-12', 'G', '0|0|0|8', 260, 26000, '1T', [80, 900]],
  ['BE20', 'Beechcraft King Air 200', 'G', '0|0|0|9', 270, 28000, '2T', [80, 900]],
  ['C172', 'Cessna 172 Skyhawk', 'G', '0|0|0|3', 110, 3000, '1P', [20, 300]],
  ['P28A', 'Piper PA-28 Cherokee', 'G', '0|0|0|3', 115, 3000, '1P', [20, 300]],
  ['SR22', 'Cirrus SR22', 'G', '0|0|0|3', 140, 3000, '1P', [20, 500]],
  ['LS9', 'Rolladen-Schneider LS9', 'G', '', 90, 3000, '-', [0, 0]],
  ['EC35', 'Eurocopter EC135', 'H', '0|0|0|6', 120, 1500, '2T', [10, 200]],
  ['H160', 'Airbus Helicopters H160', 'H', '0|0|0|12', 135, 1500, '2T', [10, 300]],
  ['R44', 'Robinson R44', 'H', '0|0|0|3', 105, 1200, '1P', [10, 200]],
  ['BALL', 'Balloon', '?', '', 8, 1500, '-', [0, 0]],
  ['GRND', 'Ground vehicle', '?', '', 15, 0, '-', [0, 0]],
]

/**
 * The keys must cover each letter that ends an engines entry: the cast below hides a missing one
 * from the type checker, and engine would be undefined. "as const" keeps the words as literal
 * types instead of plain strings.
 */
const kinds = { J: 'jet', T: 'turboprop', P: 'piston', '-': 'none' } as const

/**
 * The gap in the destructuring skips the range. The last character of engines is the kind and what
 * precedes it the number: '4T' gives turboprop and 4, while '-' has nothing before it and gives
 * none and 0. Rows without seats get undefined, not an empty text.
 */
export const aircraftTypes: AircraftType[] = rows.map(
  ([code, name, category, seats, cruiseSpeed, cruiseAltitude, engines, , wideBody]) => ({
    code,
    name,
    class: category,
    seats: seats || undefined,
    wideBody: wideBody === 1,
    cruiseSpeed,
    cruiseAltitude,
    engine: kinds[engines.slice(-1) as keyof typeof kinds],
    engines: Number(engines.slice(0, -1)),
  }),
)

const byCode = new Map(aircraftTypes.map(type => [type.code, type]))
/**
 * Taken from the rows, not from aircraftTypes, because the records do not carry the range.
 */
const ranges = new Map(rows.map(row => [row[0], row[7]]))

/**
 * Takes any letter case, so 'a320' finds A320; an unknown code gives undefined.
 */
export const aircraftType = (code: string) => byCode.get(code.toUpperCase())
/**
 * The assertion holds for records out of aircraftTypes, as both come from the same rows. A record
 * built elsewhere with another code would get undefined in spite of the type.
 */
export const rangeOf = (type: AircraftType) => ranges.get(type.code)!
