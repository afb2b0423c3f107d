/*
 * Loads a page of one of the two lists: it reads from the state where the page begins, asks for it
 * and stores the rows together with the start of the page after it. A refresh ignores the stored
 * place and begins at the top.
 */
import { call, put, select } from 'typed-redux-saga'
import { selectLocale } from '@/core/settingsSlice'
import { takeEvery } from '@/store/effects'
import type { RootState } from '@/store/state'
import { ajaxStationList } from './stationListRequest'
import { type fetchStationList, stationListFailed, stationListLoaded } from './stationListSlice'

function* loadStationList({ list, filter, refresh, skipCancel }: ReturnType<typeof fetchStationList>) {
  try {
    const loaded = (yield* select((state: Pick<RootState, 'stationList'>) => state.stationList))[list]
    const lastId = refresh ? false : loaded.lastId
    // Several receivers can share the place at which the next page begins.
    const shown = list === 'ranking' && lastId !== false ? loaded.data : []
    // With loaded orders 9, 7, 7 the lastId is 7, so the next page is asked from 7 without the two
    // receivers already shown there.
    const exclude = shown.filter(({ order }) => order === lastId).map(({ sn }) => String(sn))
    const locale = yield* select(selectLocale)
    const data = yield* call(ajaxStationList, filter, lastId, locale, exclude, skipCancel)
    // Rows without an order are left out, while an order of 0 counts. The check of the length
    // matters because Math.min() of nothing is Infinity.
    const places = data.flatMap(({ order }) => order ?? [])
    yield* put(
      stationListLoaded({ data, lastId: places.length ? Math.min(...places) : false, list, refresh }),
    )
  } catch {
    yield* put(stationListFailed(list))
  }
}

export function* stationListSaga() {
  yield* takeEvery('STATION_LIST/FETCHING_DATA', loadStationList)
}
