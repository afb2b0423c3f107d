/** Letter case and accents do not matter in searches. */
const plain = (text: string) =>
  text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase().replace(/[-–]/g, '')

const wordsOf = new WeakMap<object, { codes: string[]; words: string[] }>()

interface Searchable {
  /** Codes come first when they equal the text. */
  codes: (string | undefined)[]
  names: (string | undefined)[]
}

/**
 * The records in which every typed word begins a word or a code, or all of them together do ("TP 1354"): those with
 * exactly this code first, then live ones, then by name.
 */
export function searchRecords<T extends object>(
  records: T[],
  typed: string,
  describe: (record: T) => Searchable,
  isLive: (record: T) => boolean = () => false,
): T[] {
  const wanted = plain(typed).split(/\s+/).filter(Boolean)
  if (wanted.length === 0) return []
  const whole = wanted.join('')
  return records
    .map(record => ({ record, ...read(record, describe) }))
    .filter(
      ({ codes, words }) =>
        codes.some(code => code.startsWith(whole)) ||
        wanted.every(start => [...words, ...codes].some(word => word.startsWith(start))),
    )
    .map(({ codes, record, words }) => ({
      record,
      rank: codes.includes(whole) ? 0 : isLive(record) ? 1 : 2,
      name: words.join(' ') || (codes[0] ?? ''),
    }))
    .sort((a, b) => a.rank - b.rank || (a.name < b.name ? -1 : 1))
    .map(({ record }) => record)
}

function read<T extends object>(record: T, describe: (record: T) => Searchable) {
  const known = wordsOf.get(record)
  if (known) return known
  const { codes, names } = describe(record)
  const found = {
    codes: codes.filter(code => code !== undefined).map(plain),
    words: names
      .filter(name => name !== undefined)
      .flatMap(name => plain(name).split(/[^\p{L}\p{N}]+/u))
      .filter(Boolean),
  }
  wordsOf.set(record, found)
  return found
}
