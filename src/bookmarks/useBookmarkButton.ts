import { useState } from 'react'
import type { Bookmark } from '@/contract/account'
import type { StationMapTarget } from '@/core/settingsSlice'
import { deleteBookmark, setBookmark, type UserAccount } from '@/core/userSlice'
import { dispatch } from '@/store/access'
import { perform } from '@/store/effects'
import { useSelector } from '@/store/hooks'

export interface BookmarkTarget {
  type: Exclude<Bookmark['type'], 'map'>
  /** What names the thing, such as its code; empty until the screen has loaded it. */
  data: (string | undefined)[]
  /** What the screen knows of the thing. It is kept with the bookmark. */
  fullInfo: object
}

/** The id of the bookmark that names the thing. */
function findBookmark({ bookmarks = {} }: UserAccount, { type, data }: BookmarkTarget) {
  const names = data.filter(Boolean)
  const isOfThing = ({ params }: Bookmark) =>
    names.includes((params as Partial<StationMapTarget>)?.sn ?? String(params))
  return Object.entries(bookmarks).find(([, bookmark]) => bookmark.type === type && isOfThing(bookmark))?.[0]
}

function makeBookmark({ type, data, fullInfo }: BookmarkTarget): Omit<Bookmark, 'id'> {
  const [code = '', name] = data.filter(Boolean)
  const { act } = fullInfo as { act?: string }
  const label = (type === 'registration' ? act : type === 'airport' ? undefined : name) || code
  return { ...fullInfo, type, params: code, label }
}

/** The state and the press of a screen's bookmark star. */
export function useBookmarkButton(target: BookmarkTarget) {
  const id = useSelector(state => findBookmark(state.user.data, target))
  const isSignedIn = useSelector(state => !!state.user.data.email)
  const [isSaving, setSaving] = useState(false)

  async function toggleBookmark() {
    if (!isSignedIn || isSaving || !target.data.some(Boolean)) return
    if (id) {
      dispatch(deleteBookmark(id))
      return
    }
    setSaving(true)
    await perform(setBookmark(makeBookmark(target)))
    setSaving(false)
  }
  // The star fills at once, and empties again when the server refuses the bookmark.
  return { isBookmarked: isSaving || id !== undefined, toggleBookmark }
}
