import { ScalarType } from '@bufbuild/protobuf'
import { BinaryReader, WireType } from '@bufbuild/protobuf/wire'
import type { FlightMarker, MarkerInfo } from '@/api/markers/types'
import type { Designator } from '@/format/unitChoice'
import { type LiveFlight, LiveFlightSchema } from './flights_pb'
import { readText } from './readText'

type Read = (reader: BinaryReader, bytes: Uint8Array) => unknown

/** The library makes a big integer of every whole number of 64 bits; here only those that need it become one. */
function readWhole(reader: BinaryReader, bytes: Uint8Array) {
  const start = reader.pos
  let value = 0
  let worth = 1
  let byte: number
  do {
    byte = bytes[reader.pos++]!
    value += (byte & 127) * worth
    worth *= 128
  } while (byte > 127)
  if (value <= Number.MAX_SAFE_INTEGER) return value
  reader.pos = start
  return BigInt(reader.int64())
}

// Taken once: phones' builds look an import up at each use.
const { Varint, LengthDelimited, Bit32, Bit64 } = WireType

// The library would hand over what it skips, in a new array for each field.
function skip(reader: BinaryReader, bytes: Uint8Array, tag: number) {
  const type = tag & 7
  if (type === Varint) while (bytes[reader.pos++]! > 127);
  else if (type === LengthDelimited) {
    const length = reader.uint32()
    reader.pos += length
  } else if (type === Bit32) reader.pos += 4
  else if (type === Bit64) reader.pos += 8
  else reader.skip(type, tag >>> 3)
}

const readers: Partial<Record<ScalarType, Read>> = {
  [ScalarType.STRING]: readText,
  [ScalarType.INT32]: reader => reader.int32(),
  [ScalarType.INT64]: (reader, bytes) => Number(readWhole(reader, bytes)),
  [ScalarType.FLOAT]: reader => reader.float(),
  [ScalarType.BOOL]: reader => reader.bool(),
}

// What a marker tells of its aircraft, by the names of the live service. All else is passed over.
const infoNames: Partial<Record<keyof LiveFlight, keyof MarkerInfo>> = {
  fn: 'fn',
  t: 'fch',
  alt: 'fal',
  act: 'model',
  gs: 'speed',
  hd: 'angle',
  so: 'source',
  acr: 'acr',
  org: 'org',
  dst: 'dst',
  orgAlt: 'aporgic',
  dstAlt: 'apdstic',
  aporgci: 'aporgci',
  apdstci: 'apdstci',
  al: 'air',
  vs: 'vspeed',
  st: 'st',
  estiso: 'estiso',
  ground: 'ground',
  sq: 'sq',
  eta: 'eta',
  th1: 'th',
  depa: 'depa',
  dist: 'distance',
  arrIn: 'arrivalIn',
  deprel: 'departureRelative',
  arrrel: 'arrivalRelative',
}

// Copies of a record that has all fields from the start are made in one go and share one shape. A number that has
// yet to come is left open: a 0 in its place would have the engine make room for small whole numbers only.
const emptyInfo: Omit<MarkerInfo, 'fch'> & { fch?: number } = {
  fn: '',
  fch: undefined,
  fal: '',
  model: '',
  speed: undefined,
  angle: '',
  source: '',
  acr: '',
  org: '',
  dst: '',
  air: '',
  vspeed: undefined,
  st: '',
  estiso: '',
  ground: undefined,
  sq: undefined,
  eta: '',
  th: '',
  depa: '',
  distance: undefined,
  arrivalIn: '',
  departureRelative: '',
  arrivalRelative: '',
  apdstia: '',
  apdstic: '',
  aporgia: '',
  aporgic: '',
  apdstci: '',
  aporgci: '',
}
interface Place {
  fid?: number | bigint
  la?: number
  lo?: number
  nextposla?: number
  nextposlo?: number
}
const emptyPlace: Place = {
  fid: undefined,
  la: undefined,
  lo: undefined,
  nextposla: undefined,
  nextposlo: undefined,
}

const fields: { isInfo: boolean; name: string; read: Read }[] = []
for (const { localName, number, scalar } of LiveFlightSchema.fields) {
  const infoName = infoNames[localName as keyof LiveFlight]
  const read = localName === 'fid' ? readWhole : scalar && readers[scalar] // ids stay exact
  if (read && (infoName || localName in emptyPlace))
    fields[number] = { isInfo: !!infoName, name: infoName ?? localName, read }
}

/** Reads the aircraft that stands in `bytes` from where `reader` is to `end`; nothing when its id makes no sense. */
function readMarker(
  reader: BinaryReader,
  bytes: Uint8Array,
  end: number,
  designator: Designator,
): FlightMarker | undefined {
  const info = { ...emptyInfo }
  const place = { ...emptyPlace }
  while (reader.pos < end) {
    let tag = bytes[reader.pos++]!
    if (tag > 127) tag += (bytes[reader.pos++]! - 1) * 128 // no field has a number that takes a third byte
    const field = fields[tag >>> 3]
    if (!field) skip(reader, bytes, tag)
    else {
      const record = (field.isInfo ? info : place) as Record<string, unknown>
      record[field.name] = field.read(reader, bytes)
    }
  }
  if (reader.pos > end) throw new RangeError('The record of an aircraft is cut off.')
  if (!place.fid || place.fid < 0) return
  info.fch ??= 0
  // 0 stands for a missing reading.
  info.fal ||= ''
  info.angle ||= ''

  // Airports come with the code that was asked for, beside it the other one.
  if (designator === 'iata') {
    info.aporgia = info.org
    info.apdstia = info.dst
  } else {
    info.aporgia = info.aporgic
    info.apdstia = info.apdstic
    info.aporgic = info.org
    info.apdstic = info.dst
  }
  return {
    id: String(place.fid),
    coords: { latitude: place.la || '', longitude: place.lo || '' },
    info: info as MarkerInfo,
    fakePos: false,
    nextposla: place.nextposla,
    nextposlo: place.nextposlo,
  }
}

/**
 * Reads the aircraft of an answer by their ids. There can be thousands, so each is read straight into its marker: the
 * library's own messages take many times as long.
 */
export function readMarkers(flights: Uint8Array[], designator: Designator) {
  const markers = new Map<string, FlightMarker>()
  // They are views of one answer.
  const bytes = new Uint8Array(flights[0]?.buffer ?? new ArrayBuffer())
  const reader = new BinaryReader(bytes)
  for (const { byteOffset, length } of flights) {
    reader.pos = byteOffset
    const marker = readMarker(reader, bytes, byteOffset + length, designator)
    if (marker) markers.set(marker.id, marker)
  }
  return markers
}
