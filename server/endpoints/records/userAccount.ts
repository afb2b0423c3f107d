/*
 * Builds the answer about an account from what is stored and what the world knows now. Stations
 * gain their place, state and rank from their receiver, and bookmarks gain the names of what they
 * point to. Those names are looked up anew for each answer, so the stored account needs only codes
 * and serials.
 */
import type { AccountAnswer, Bookmark, BookmarkDetails, OwnStation } from '@/contract/account'
import type { Account, StoredBookmark } from '../../accounts/types'
import type { Ms, World } from '../../world/types'
import { stationRank } from '../stationRanks'
import { airlineRow } from './airportRow'

/** What the app knows of its user. */
export function userAccount(world: World, account: Account, token: string, now: Ms): AccountAnswer {
  const {
    bookmarks,
    designator,
    email,
    fleet,
    locale,
    memberSince,
    name,
    ownerToken,
    presets,
    stations,
    uuid,
  } = account
  // Without stations the list is undefined instead of empty. Bookmarks go out as an object keyed
  // by their id, so two with the same id would leave only the later one.
  return {
    token,
    uuid,
    email,
    name,
    designator,
    locale,
    member_since: memberSince,
    feeder: stations.length > 0,
    fleet: fleet.map(({ registration }) => registration).join(','),
    qz_token: ownerToken,
    stations: stations.length > 0 ? stations.flatMap(station => ownStation(world, station, now)) : undefined,
    bookmarks: Object.fromEntries(bookmarks.map(bookmark => [bookmark.id, fullBookmark(world, bookmark)])),
    filtersets: { sets: presets },
  }
}

function ownStation(world: World, { isNew, serial }: Account['stations'][number], now: Ms): OwnStation | [] {
  const receiver = world.receiver(serial)
  // The caller uses flatMap, so an empty array drops a station whose receiver the world does not
  // know.
  if (!receiver) return []
  // A new station, or one whose receiver has no online state, is `not_defined` and has no rank;
  // only the others are told as online or offline.
  const isKnown = !isNew && receiver.online !== undefined
  return {
    sn: serial,
    country: receiver.countryName,
    city: receiver.city,
    country_code: receiver.country,
    status: isKnown ? (receiver.online ? 'Online' : 'Offline') : 'not_defined',
    rank: isKnown ? stationRank(world, receiver, now).global : undefined,
    lat: receiver.lat,
    lng: receiver.lon,
    max_distance: receiver.range.max,
    avg_distance: receiver.range.average,
  }
}

/** With the names that the lists show, so that they look the same after a restart of the app. */
function fullBookmark(world: World, bookmark: StoredBookmark): Bookmark {
  const { params, type } = bookmark
  // The params are either the code itself or an object, of which only one with `sn` leads to a
  // code. Other bookmarks are returned as stored.
  const code = typeof params === 'string' ? params : 'sn' in params ? params.sn : ''
  // Types without an entry in `namesOf` and codes that are not found add nothing, as spreading
  // undefined is allowed. Names that are found replace stored fields of the same name.
  return { ...bookmark, ...(code && namesOf[type]?.(world, code)) }
}

/**
 * Looks up names by type of bookmark; each function returns undefined if the world does not know
 * the code.
 */
const namesOf: Partial<
  Record<StoredBookmark['type'], (world: World, code: string) => BookmarkDetails | undefined>
> = {
  registration(world, code): BookmarkDetails | undefined {
    const aircraft = world.aircraftOf(code)
    return aircraft && { acr: aircraft.registration, act: aircraft.type.code, acd: aircraft.model }
  },
  airport(world, code): BookmarkDetails | undefined {
    const airport = world.airport(code)
    if (!airport) return undefined
    const { city, country, fullName, iata, icao, name } = airport
    return { icao, iata, name, fullName, city, country_code: country }
  },
  airline(world, code): BookmarkDetails | undefined {
    const airline = world.airline(code)
    // `airlineRow` turns a missing IATA code into an empty string, so `alia` is set again after it
    // to keep it undefined.
    return airline && { ...airlineRow(airline), alia: airline.iata, csalic: airline.icao }
  },
  station(world, code): BookmarkDetails | undefined {
    const receiver = world.receiver(code)
    if (!receiver) return undefined
    const { city, country, countryName } = receiver
    // The country name is given twice, under the key of the station lists and under `country`, and
    // its code apart from both.
    return { ContactCity: city, ContactCountry: countryName, country: countryName, countryCode: country }
  },
}
