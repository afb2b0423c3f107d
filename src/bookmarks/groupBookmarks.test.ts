/*
 * Checks the order and the filtering of groupBookmarks.
 */
import type { Bookmark } from '@/contract/account'
import { groupBookmarks } from './groupBookmarks'

const bookmark = (id: number, type: Bookmark['type'], params?: string) =>
  ({ id, type, params, label: 'Kept' }) as Bookmark

test('the latest bookmark goes first, and one that names nothing is left out', () => {
  const bookmarks = {
    1: bookmark(1, 'airport', 'LPPT'),
    2: bookmark(2, 'airport'),
    3: bookmark(3, 'airport', 'EGLL'),
  }
  // A count of 3 matches the entries and keeps their order; 2 does not, so the last one, 3, moves
  // to the front.
  const ids = (countBefore: number) => groupBookmarks(bookmarks, countBefore).airport.map(({ id }) => id)
  expect([ids(3), ids(2)]).toEqual([
    [1, 3],
    [3, 1],
  ])
})
