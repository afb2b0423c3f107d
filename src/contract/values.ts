// The kinds of values that stand in many answers.

export type Fid = number // id of a flight: a whole number, the same in every answer
export type CountryCode = string // "gb"
export type UnixTime = number // seconds since 1970

// Texts that are shown as they come, in the user's language.
export type Clock = string // "14:05", at the airport; in UTC where the key says so
export type DayText = string // "Mon, 06 Jan 2025"
export type ShortDay = string // "6 Jan"
export type Relative = string // "Departed 1h 33m ago"

export interface LatLng {
  lat: number
  lng: number
}

/** Longitude and latitude in degrees. */
export type Position = [longitude: number, latitude: number]

/** A list that the app keeps; empty when it has the newest version. */
export type VersionedList<Entry> = [version: string, entries: Entry[]] | ''
