/*
 * A search page whose one field starts a quick search or, for a pair of airport codes, opens the
 * search by route. Typed text goes through `useTypedSearch` to `find`, which chooses between the
 * two. What the quick search finds is filtered and handed to the body below the field.
 */
import { useMemo, useState } from 'react'
import { navigate } from '@/core/navigation'
import { useLocale } from '@/core/useLocale'
import { useTypedSearch } from '@/core/useTypedSearch'
import { t } from '@/i18n/i18n'
import { SearchBody } from '@/search/quick/SearchBody'
import { useQuickSearch } from '@/search/quick/useQuickSearch'
import { SearchField } from '@/search/SearchField'
import { useSelector } from '@/store/hooks'
import { Page } from '@/ui/frames/Page'
import { Flex } from '@/ui/layout/Flex'
import { withActionSheet } from '@/ui/menus/ActionSheetProvider'
import { routeOfCodes } from './routeOfCodes'

const TYPING_PAUSE = 500 // ms

/** The search for everything as a page of its own. Two airport codes lead to the search by route. */
export const SearchStyled = withActionSheet(function Search() {
  const { locale } = useLocale()
  const { token, isDebug } = useSelector(state => state.user.data)
  const { data, query, problem, isRequesting, search, reset } = useQuickSearch({ locale, token })
  const [text, setText] = useState('')

  async function find(keyword: string, isNewest: () => boolean) {
    const route = await routeOfCodes(keyword)
    // The airports are looked up asynchronously. Without this check a slow answer for an older
    // text could still open the route page or replace a newer search.
    if (!isNewest()) return
    if (route) navigate('SearchByRouteDate', route)
    else search(keyword, 0)
  }
  const typed = useTypedSearch(find, TYPING_PAUSE)

  // A recent search passes a pause of 0; typing passes none and leaves the wait to
  // `useTypedSearch`.
  function type(next: string, pause?: number) {
    setText(next)
    typed.stop() // whoever types on is not led away to a route
    // An emptied field is not searched for. It resets the quick search, after the stop above has
    // dealt with the pending one.
    if (next) typed.search(next, pause)
    else reset()
  }

  // The admins see blocked flights too.
  const shown = useMemo(
    () => data && { ...data, flights: data.flights.filter(({ isBlocked }) => isDebug || !isBlocked) },
    [data, isDebug],
  )
  return (
    <Page
      title={t('search')}
      header={
        <SearchField
          accessibilityLabel={t('search')}
          value={text}
          loading={isRequesting}
          hasError={!!problem}
          errorMessage={problem && t(problem)}
          onChangeText={next => type(next)}
          autoFocus
        />
      }
    >
      <Page.ScrollView disablePullToRefresh>
        <Flex gap="$6">
          <SearchBody data={shown} query={query} onQuickSearch={recent => type(recent, 0)} />
        </Flex>
      </Page.ScrollView>
    </Page>
  )
})
