/*
 * Shows a star that adds or removes a bookmark, filled when the bookmark exists and outlined
 * otherwise. State and toggle both come from useBookmarkButton.
 */
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native'
import { t } from '@/i18n/i18n'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { switched } from '@/ui/buttons/switched'
import { hitSlop } from '@/ui/buttons/touchArea'
import { FavoritesFilled, FavoritesOutline } from '@/ui/icons/icons'
import type { ColorPath } from '@/ui/theme/colors'
import { type BookmarkTarget, useBookmarkButton } from './useBookmarkButton'

interface BookmarkButtonProps extends BookmarkTarget {
  size: number
  /**
   * Overrides the colour of both states; without it the star is yellow when set and black when
   * not.
   */
  color?: ColorPath
  style?: StyleProp<ViewStyle>
}

/** The star of pages that keep their light look in both themes. */
export function BookmarkButton({ size, color, style, ...target }: BookmarkButtonProps) {
  // Stands before the early return because hooks must run in the same order on every render, even
  // when the target has nothing to bookmark.
  const { isBookmarked, toggleBookmark } = useBookmarkButton(target)
  if (!target.data.some(Boolean)) return null
  const Star = isBookmarked ? FavoritesFilled : FavoritesOutline
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={t('bookmarks')}
      {...switched(isBookmarked)}
      hitSlop={hitSlop(size)}
      onPress={toggleBookmark}
      style={[isBookmarked && shadow, style]}
    >
      <Star width={size} height={size} color={color ?? (isBookmarked ? '#fedd33' : fixedPalette.black)} />
    </TouchableOpacity>
  )
}

const shadow = { filter: 'drop-shadow(0px 2px 2px rgba(0, 0, 0, 0.5))' }
