/*
 * Lists, saves, changes and deletes the filters that an account has stored. The `preset` reader
 * checks the shape of the filters before a route sees them. Problems that the user can solve, such
 * as a missing name, are answered with `refused`, and accounts are saved only after a real change.
 */
import type { FilterPreset } from '@/contract/filterSets'
import { BadInput, type Reader, record, text, wholeNumber } from '../http/input'
import { accountRoute } from '../http/route'
import { refused, success } from './outcomes'

/**
 * Checked only when a new filter is saved; changing one at the limit still works.
 */
const most = 10
const unknown = () => refused('This filter does not exist any more.')

/**
 * `typeof null` is "object", so null has to be let in by name.
 */
const isPlain = (value: unknown) => typeof value !== 'object' || value === null
/**
 * One level of lists is the deepest allowed: `{ a: 1, b: ['x'] }` fits, `{ a: { b: 1 } }` does
 * not.
 */
const isGroup = (value: unknown) =>
  !isPlain(value) &&
  Object.values(value!).every(part => isPlain(part) || (Array.isArray(part) && part.every(isPlain)))

/** Kept unchanged, but nothing that no filter can hold. */
const preset: Reader<FilterPreset> = {
  // A single bad group refuses the whole list; a good list is handed on as it came, names of its
  // fields included.
  read(value, name) {
    if (Array.isArray(value) && value.every(isGroup)) return value
    throw new BadInput(`"${name}" must be a list of filters.`)
  },
}

export const filterSetRoutes = [
  accountRoute({
    method: 'GET',
    host: 'site',
    path: '/get-filter-sets',
    answer: ({ account }) => account.presets,
  }),
  accountRoute({
    method: 'POST',
    host: 'site',
    path: '/save-filter-set',
    body: record({ filterSetName: text, prefs: preset }),
    answer({ account, accounts, body }) {
      const name = body.filterSetName.trim()
      if (!name) return refused('Please enter a name for the filter.')
      // With ten stored, the eleventh is refused.
      if (account.presets.length >= most) return refused(`You can save ${most} filters at most.`)
      account.presets.push({ id: accounts.nextId(), name, filters: body.prefs })
      accounts.save()
      return success
    },
  }),
  accountRoute({
    method: 'POST',
    host: 'site',
    path: '/update-filter-set',
    body: record({ setId: wholeNumber, filterSetName: text, prefs: preset }),
    answer({ account, accounts, body }) {
      // This is the stored object itself, so `Object.assign` below changes it in place and it
      // keeps its id and its position in the list.
      const known = account.presets.find(({ id }) => id === body.setId)
      const name = body.filterSetName.trim()
      if (!known) return unknown()
      if (!name) return refused('Please enter a name for the filter.')
      Object.assign(known, { name, filters: body.prefs })
      accounts.save()
      return success
    },
  }),
  accountRoute({
    method: 'POST',
    host: 'site',
    path: '/delete-filter-set',
    body: record({ setId: wholeNumber }),
    answer({ account, accounts, body }) {
      // Looked up first, so that an id already deleted is answered with a message and not with a
      // success.
      if (!account.presets.some(({ id }) => id === body.setId)) return unknown()
      account.presets = account.presets.filter(({ id }) => id !== body.setId)
      accounts.save()
      return success
    },
  }),
]
