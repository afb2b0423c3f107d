/*
 * Shows the user's bookmarks in one tab per listed kind, and first saves the current map view when
 * the route asks for it. The list comes from the store, so a bookmark added while the sheet is
 * open appears by itself. groupBookmarks sorts it into the tabs, and a press on a row goes to
 * navigateToMarkerPage.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import type { Bookmark } from '@/contract/account'
import type { PageProps, RouteParams } from '@/core/routeNames'
import { setLastBookmarkSection } from '@/core/settingsSlice'
import { setBookmark } from '@/core/userSlice'
import { getZoomFromRegion } from '@/geo/region'
import { capitalize } from '@/i18n/capitalize'
import { type TextKey, t } from '@/i18n/i18n'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { EmptyPage } from '@/ui/boxes/EmptyPage'
import { Flex } from '@/ui/layout/Flex'
import { Rows } from '@/ui/layout/Rows'
import { getDimensions } from '@/ui/screen'
import { BottomSheetScrollView } from '@/ui/sheets/BottomSheetScrollView'
import { Tabs } from '@/ui/tabs/Tabs'
import { BookmarkItem } from './BookmarkItem'
import { groupBookmarks, type ListedKind } from './groupBookmarks'
import { navigateToMarkerPage } from './navigateToMarkerPage'

/**
 * The order here is the order of the tabs. The kind picks the group, the label only its heading.
 */
const tabs: [kind: ListedKind, label: TextKey][] = [
  ['registration', 'aircraft'],
  ['airport', 'airports'],
  ['airline', 'airlines'],
  ['station', 'stations'],
]

/** Keeps what the map shows as a bookmark, when the sheet is opened for that. */
function useMapBookmark({ hasNewMapBookmark, mapRegion }: NonNullable<RouteParams['Bookmarks']>) {
  const save = useEffectEvent(() => {
    if (!hasNewMapBookmark || !mapRegion) return
    // The centre is kept as longitude, then latitude; navigateToMarkerPage swaps them back when it
    // opens the view. The zoom depends on the screen's width as well as on the region.
    const { latitude, longitude } = mapRegion
    const zoom = getZoomFromRegion(mapRegion, getDimensions().width)
    dispatch(setLastBookmarkSection(null))
    dispatch(
      setBookmark({
        type: 'map',
        params: { center: [longitude, latitude], zoom },
        label: t('newBookmarkLabel'),
      }),
    )
  })
  // Runs once per mount, so a render caused by the new bookmark does not save a second one.
  useEffect(() => save(), [])
}

/** The favourites of the signed-in user. */
export function Bookmarks({ route: { params = {} } }: PageProps<'Bookmarks'>) {
  useMapBookmark(params)
  const bookmarks = useSelector(state => state.user.data.bookmarks)
  // Frozen at the first render, so that groupBookmarks can tell a change: opened with 3 bookmarks
  // and now holding 4, the list puts the last one first.
  const [countAtStart] = useState(() => Object.keys(bookmarks ?? {}).length)
  const groups = groupBookmarks(bookmarks, countAtStart)
  return (
    <Tabs scrollable lazy>
      {tabs.map(([kind, label]) => (
        <Tabs.Tab key={kind} name={kind} label={capitalize(t(label))}>
          <BookmarkList bookmarks={groups[kind]} />
        </Tabs.Tab>
      ))}
    </Tabs>
  )
}

const BookmarkList = ({ bookmarks }: { bookmarks: Bookmark[] }) => (
  <BottomSheetScrollView grows>
    {bookmarks.length === 0 ? (
      <EmptyPage>{t('noBookmarksYet')}</EmptyPage>
    ) : (
      <Flex ph="$4" pv="$4" gap="$2">
        <Rows>
          {bookmarks.map(bookmark => (
            <BookmarkItem
              key={bookmark.id}
              bookmark={bookmark}
              onPress={() => navigateToMarkerPage(bookmark)}
            />
          ))}
        </Rows>
      </Flex>
    )}
  </BottomSheetScrollView>
)
