import type { Bookmark } from '@/contract/account'
import type { UserAccount } from '@/core/userSlice'

/** Map views have no tab. */
export type ListedKind = Exclude<Bookmark['type'], 'map'>
type BookmarkGroups = Record<ListedKind, Bookmark[]>

/** The bookmarks by kind. The latest of all goes first when there were more or fewer of them before. */
export function groupBookmarks(bookmarks: UserAccount['bookmarks'] = {}, countBefore: number) {
  const entries = Object.values(bookmarks)
  if (entries.length !== countBefore) entries.unshift(...entries.splice(-1))

  const groups: BookmarkGroups = { registration: [], airport: [], airline: [], station: [] }
  for (const entry of entries) if (entry.params) groups[entry.type as ListedKind]?.push(entry) // or it names nothing
  return groups
}
