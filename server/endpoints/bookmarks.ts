/*
 * Adds and deletes the bookmarks of the signed-in account. The body is checked by readers, of
 * which `params` picks the form by the shape of the value. Both routes change the list in memory
 * and then call `accounts.save()`.
 */
import type { Bookmark } from '@/contract/account'
import { number, oneOf, type Reader, record, text, wholeNumber, withDefault } from '../http/input'
import { notFound } from '../http/reply'
import { accountRoute } from '../http/route'
import { success } from './outcomes'

/** A code; old station bookmarks and map views are records. */
const params: Reader<Bookmark['params']> = {
  // The order matters: `in` throws on plain values and null, so these go to the text reader first.
  // A record with `sn` is read as a station, any other must have `center` and `zoom`.
  read(value, name) {
    if (typeof value !== 'object' || value === null) return text.read(value, name)
    if ('sn' in value) return record({ sn: text }).read(value, name)
    const { center, zoom } = record({ center: coordinates, zoom: number }).read(value, name)
    return { center, zoom }
  },
}

/**
 * Declared after `params`, which works because `params` uses it only when a request is read.
 */
const coordinates: Reader<[lon: number, lat: number]> = {
  read(value, name) {
    // Anything but a list leaves both parts undefined, for the number reader to judge.
    const [lon, lat] = Array.isArray(value) ? value : []
    return [number.read(lon, name), number.read(lat, name)]
  },
}

export const bookmarkRoutes = [
  accountRoute({
    method: 'POST',
    host: 'site',
    path: '/account/bookmarks',
    body: record({
      type: oneOf('registration', 'airport', 'airline', 'station', 'map'),
      params,
      label: withDefault(text, ''),
    }),
    answer({ account, accounts, body }) {
      const id = accounts.nextId()
      account.bookmarks.push({ id, ...body })
      accounts.save()
      return id
    },
  }),
  accountRoute({
    method: 'DELETE',
    host: 'site',
    path: '/account/bookmarks/:id',
    answer({ account, accounts, path }) {
      const id = wholeNumber.read(path.id, 'id')
      if (!account.bookmarks.some(bookmark => bookmark.id === id)) return notFound()
      account.bookmarks = account.bookmarks.filter(bookmark => bookmark.id !== id)
      accounts.save()
      return success
    },
  }),
]
