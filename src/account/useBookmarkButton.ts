import type { Bookmark } from '@/core/userSlice'

export interface BookmarkTarget {
  type: Exclude<Bookmark['type'], 'map'>
  /** What names the thing, such as its code; empty until the screen has loaded it. */
  data: (string | undefined)[]
  /** What the screen knows of the thing. It is kept with the bookmark. */
  fullInfo: object
}

/** The state and the press of a screen's bookmark star. Bookmarks cannot be set yet. */
export const useBookmarkButton = (_target: BookmarkTarget) => ({ isBookmarked: false, toggleBookmark() {} })
