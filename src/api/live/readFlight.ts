import { create, type DescField, ScalarType } from '@bufbuild/protobuf'
import { BinaryReader } from '@bufbuild/protobuf/wire'
import { type LiveFlight, LiveFlightSchema } from './flights_pb'
import { readText } from './readText'

type Read = (reader: BinaryReader, bytes: Uint8Array) => unknown

const readers: Partial<Record<ScalarType, Read>> = {
  [ScalarType.STRING]: readText,
  [ScalarType.INT32]: reader => reader.int32(),
  [ScalarType.INT64]: reader => reader.int64(),
  [ScalarType.FLOAT]: reader => reader.float(),
  [ScalarType.BOOL]: reader => reader.bool(),
}

function fieldReader({ localName, scalar }: DescField) {
  const read = scalar && readers[scalar]
  if (!read) throw new Error(`No reader for the field ${localName}`)
  return { name: localName as keyof LiveFlight, read }
}

const fields: ReturnType<typeof fieldReader>[] = []
for (const field of LiveFlightSchema.fields) fields[field.number] = fieldReader(field)

// With all fields from the start: a copy of it is made in one go and keeps its shape.
const empty = {
  ...Object.fromEntries(LiveFlightSchema.fields.map(({ localName }) => [localName, undefined])),
  ...create(LiveFlightSchema),
} as LiveFlight

/**
 * Reads one aircraft of the map. There can be thousands in every answer, and the library's own reader takes four
 * times as long: it builds each message field by field, which leaves a megabyte of garbage for every 300 of them.
 */
export function readFlight(bytes: Uint8Array): LiveFlight {
  const flight = { ...empty } as Record<keyof LiveFlight, unknown>
  const reader = new BinaryReader(bytes)
  while (reader.pos < reader.len) {
    const tag = reader.uint32()
    const field = fields[tag >>> 3]
    if (field) flight[field.name] = field.read(reader, bytes)
    else reader.skip(tag & 7, tag >>> 3)
  }
  return flight as LiveFlight
}
