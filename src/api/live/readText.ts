import type { BinaryReader } from '@bufbuild/protobuf/wire'

const SLOTS = 2 ** 15 // most texts of a few thousand aircraft
const known: (string | undefined)[] = new Array(SLOTS).fill(undefined)

/** Nearly all tags and lengths are one byte. */
export function readLength(reader: BinaryReader, bytes: Uint8Array) {
  if (bytes[reader.pos]! < 128) return bytes[reader.pos++]!
  return reader.uint32()
}

/**
 * Reads a text from `bytes`, the ones that `reader` reads. Nearly all texts of an answer stood in the one before: they
 * are found again in place of being made anew, which would leave two megabytes of garbage each time.
 */
export function readText(reader: BinaryReader, bytes: Uint8Array) {
  const start = reader.pos
  const length = readLength(reader, bytes)
  const from = reader.pos
  const end = from + length
  reader.pos = start

  let hash = length
  for (let i = from; i < end; i++) {
    if (!(bytes[i]! < 128)) return reader.string() // no plain letter, or no byte at all
    hash = (Math.imul(hash, 31) + bytes[i]!) | 0
  }
  const slot = (hash ^ (hash >>> 15)) & (SLOTS - 1)
  const before = known[slot]
  if (before?.length === length) {
    let same = 0 // a function for this loop would be made anew for each text: the bundler writes it in here
    while (same < length && before.charCodeAt(same) === bytes[from + same]) same++
    if (same === length) {
      reader.pos = end
      return before
    }
  }
  const text = reader.string()
  known[slot] = text
  return text
}
