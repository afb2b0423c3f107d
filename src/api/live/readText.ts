import type { BinaryReader } from '@bufbuild/protobuf/wire'

const SLOTS = 2 ** 15 // most texts of a few thousand aircraft
const known: (string | undefined)[] = new Array(SLOTS).fill(undefined)

/**
 * Reads a text from `bytes`, the ones that `reader` reads. Nearly all texts of an answer stood in the one before: they
 * are found again in place of being made anew, which would leave two megabytes of garbage each time.
 */
export function readText(reader: BinaryReader, bytes: Uint8Array) {
  const from = reader.pos + 1
  const length = bytes[reader.pos]!
  if (length > 127) return reader.string() // its length takes more than a byte
  const end = from + length

  let hash = length
  for (let at = from; at < end; at++) hash = (hash * 31 + bytes[at]!) | 0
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
  if (text.length === length) known[slot] = text // plain letters alone, one byte each
  return text
}
