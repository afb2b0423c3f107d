/** Reads one value of a request; throws `BadInput` when it does not fit. */
export interface Reader<T> {
  read: (value: unknown, name: string) => T
}
export type Readers = Record<string, Reader<unknown>>
export type Read<R extends Readers> = { [K in keyof R]: R[K] extends Reader<infer T> ? T : never }

export class BadInput extends Error {}

export const text: Reader<string> = {
  read(value, name) {
    if (typeof value === 'string') return value
    if (typeof value === 'number') return String(value)
    throw new BadInput(`"${name}" is missing or no text.`)
  },
}

export const number: Reader<number> = {
  read(value, name) {
    const read = typeof value === 'string' && value.trim() !== '' ? Number(value) : value
    if (typeof read === 'number' && Number.isFinite(read)) return read
    throw new BadInput(`"${name}" is missing or no number.`)
  },
}

export const wholeNumber: Reader<number> = {
  read(value, name) {
    const read = number.read(value, name)
    if (Number.isSafeInteger(read)) return read
    throw new BadInput(`"${name}" must be a whole number.`)
  },
}

/** A number from `low` to `high`, such as a latitude. */
const within = (reader: Reader<number>, low: number, high: number): Reader<number> => ({
  read(value, name) {
    const read = reader.read(value, name)
    if (read >= low && read <= high) return read
    throw new BadInput(`"${name}" must lie between ${low} and ${high}.`)
  },
})

/** How many rows are wanted. */
export const count = within(wholeNumber, 0, 1000)

/** A switch: on as `true` (also as text) and 1, else off. */
export const flag: Reader<boolean> = {
  read: value => value === true || value === 'true' || value === '1' || value === 1,
}

export const oneOf = <T extends string>(...choices: T[]): Reader<T> => ({
  read(value, name) {
    if (choices.includes(value as T)) return value as T
    throw new BadInput(`"${name}" must be one of ${choices.join(', ')}.`)
  },
})

const isMissing = (value: unknown) => value === undefined || value === null

export const optional = <T>(reader: Reader<T>): Reader<T | undefined> => withDefault(reader, undefined)

export const withDefault = <T, D>(reader: Reader<T>, missing: D): Reader<T | D> => ({
  read: (value, name) => (isMissing(value) ? missing : reader.read(value, name)),
})

/** Several values: `key[]=a&key[]=b` in a query, an array in a body. */
export const list = <T>(reader: Reader<T>): Reader<T[]> => ({
  read: (value, name) =>
    (isMissing(value) ? [] : Array.isArray(value) ? value : [value]).map(entry => reader.read(entry, name)),
})

/** A record; a missing one is read as an empty one, so that the message names what is missing in it. */
export const record = <R extends Readers>(readers: R): Reader<Read<R>> => ({
  read(value, name) {
    const source = (value ?? {}) as Record<string, unknown>
    if (typeof source !== 'object' || Array.isArray(source)) throw new BadInput(`"${name}" must be a record.`)
    const ownValue = (key: string) => (Object.hasOwn(source, key) ? source[key] : undefined)
    return Object.fromEntries(
      Object.entries(readers).map(([key, reader]) => [key, reader.read(ownValue(key), key)]),
    ) as Read<R>
  },
})

/** A record with any keys, whose values are all read alike. */
export const dictionary = <T>(reader: Reader<T>): Reader<Record<string, T>> => ({
  read(value, name) {
    if (typeof value !== 'object' || value === null || Array.isArray(value))
      throw new BadInput(`"${name}" must be a record.`)
    return Object.fromEntries(Object.entries(value).map(([key, part]) => [key, reader.read(part, key)]))
  },
})

/** Taken as it came; for what is stored unread. */
export const anything: Reader<unknown> = { read: value => value }
