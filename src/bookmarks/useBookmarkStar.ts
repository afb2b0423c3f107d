/*
 * Turns the bookmark hook's state and press into a top bar action. Icon and `active` follow one
 * flag, so they change together, even while a save is running.
 */
import { t } from '@/i18n/i18n'
import type { TopBarAction } from '@/ui/frames/TopBar'
import { FavoritesFilled, FavoritesOutline } from '@/ui/icons/icons'
import { type BookmarkTarget, useBookmarkButton } from './useBookmarkButton'

/** The star in the top bar of a page. */
export function useBookmarkStar(target: BookmarkTarget): TopBarAction {
  const { isBookmarked, toggleBookmark } = useBookmarkButton(target)
  return {
    action: 'bookmark',
    icon: isBookmarked ? FavoritesFilled : FavoritesOutline,
    label: t('bookmarks'),
    active: isBookmarked,
    onPress: toggleBookmark,
  }
}
